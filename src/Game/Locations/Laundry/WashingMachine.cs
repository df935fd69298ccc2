namespace Quarn.Locations;

/// <summary>Draws its load in and shakes until the next tap. What was washed sparkles once when it is taken out.</summary>
/// <remarks>Its parser's alternative area must lie in front of the drum: it keeps fingers from things that are shrunk.</remarks>
public sealed class WashingMachine : EffectObject
{
    /// <summary>The drum, whose node moves and shrinks with all that is in it.</summary>
    [Authored] public Container Contents = null!;

    /// <summary>The drum's local y and its scale during a wash, and the seconds that it takes to get there.</summary>
    [Authored] public float CloseOffset, CloseScale, CloseTime;

    /// <summary>During a wash the drum is hidden and takes nothing.</summary>
    [Authored] public bool ShouldHideContent = true;

    [Authored] public ShakeBehaviour Shake = null!;
    [Authored] public ParticleSystem[] OnWashStopParticles = [];

    readonly List<ComponentContainer> washedInPiles = [];
    (float Y, Vector3 Scale) rest;
    Routine? change;

    [Reported] public bool IsShaking => Shake.IsShaking;

    Node Drum => Contents.Node;

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableWashingMachine();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (Contents is null || Shake is null || !Tappable.Enabled)
            complain("A WashingMachine needs Contents, a Shake and its Tappable.");
    }

    protected override void Created()
    {
        base.Created();
        Contents.AllowPets = false;
        rest = (Drum.LocalXY.Y, Drum.LocalScale);
    }

    // It may have been saved in the middle of a wash, with its drum drawn in.
    protected override void Start()
    {
        base.Start();
        if (Tappable.IsOn) Tappable.TurnOff(silently: true);
        else ComeToRest();
    }

    protected override void TurnedOn()
    {
        Tappable.OnSwitched += OnSwitched;
        Contents.DepthSorting.OnDetachedFromChildPre += OnTakenOffPile;
        OvraSerialization.Instance.GoingToSaveWorld += StopForSave;
        base.TurnedOn();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Tappable.OnSwitched -= OnSwitched;
        Contents.DepthSorting.OnDetachedFromChildPre -= OnTakenOffPile;
        OvraSerialization.Instance.GoingToSaveWorld -= StopForSave;
    }

    void OnSwitched(bool silently, bool remotely)
    {
        StopCountedRoutines();
        if (Tappable.IsOn) change = StartCountedRoutine(BeginWash());
        else if (silently) ComeToRest();
        else change = StartCountedRoutine(EndWash());
    }

    // The drum itself knows only the lowest thing of a pile.
    void OnTakenOffPile(ComponentContainer thing)
    {
        if (!washedInPiles.Remove(thing) || thing.Node.IsDoomed) return;

        Contents.OnRemoveParticles?.Instantiate(thing.Node).LocalPosition = Vector3.Zero;
        Contents.OnRemoveClip.Play();
    }

    // The records must hold the drum as it is at rest.
    void StopForSave(bool isPause)
    {
        if (Tappable.IsOn) Tappable.TurnOffSound.Play();
        if (Tappable.IsOn || change is { IsRunning: true }) Tappable.TurnOff(silently: true);
    }

    IEnumerator<Wait> BeginWash()
    {
        Contents.SetLatched(this, ShouldHideContent);
        Contents.GiveRemoveParticlesToContentsOnce();
        washedInPiles.Clear();
        foreach (var item in Contents.Contents) washedInPiles.AddRange(item.DepthSorting.AttachedBases);
        foreach (var particles in OnWashStopParticles) particles.Stop();
        yield return StartCountedRoutine(MoveContents(CloseOffset, new(CloseScale, CloseScale, rest.Scale.Z)));

        Shake.Shake();
        Drum.Active = !ShouldHideContent;
    }

    IEnumerator<Wait> EndWash()
    {
        TouchParser?.ActivateAlternativeArea();
        ShowDrum();
        foreach (var particles in OnWashStopParticles) particles.Play();
        yield return StartCountedRoutine(MoveContents(rest.Y, rest.Scale));

        ComeToRest();
    }

    IEnumerator<Wait> MoveContents(float y, Vector3 scale)
    {
        var (fromY, fromScale) = (Drum.LocalXY.Y, Drum.LocalScale);
        TouchParser?.SetTouchBusy(this, true);
        for (var time = 0f; time < CloseTime;)
        {
            time += Game.Time.Delta;
            var share = MathF.Pow(Maths.Clamp01(time / CloseTime), 3f);
            PutDrum(Maths.Lerp(fromY, y, share), Maths.Lerp(fromScale, scale, share));
            yield return Wait.NextStep;
        }
        TouchParser?.SetTouchBusy(this, false);
    }

    void ComeToRest()
    {
        ShowDrum();
        PutDrum(rest.Y, rest.Scale);
        Contents.SetLatched(this, false);
        TouchParser?.ActivateDefaultTouchArea();
        TouchParser?.SetTouchBusy(this, false);
    }

    void ShowDrum()
    {
        Shake.StopShaking(silently: true);
        Drum.Active = true;
        Restack();
    }

    void PutDrum(float y, Vector3 scale)
    {
        Drum.LocalXY = Drum.LocalXY with { Y = y };
        Drum.LocalScale = scale;
    }
}
