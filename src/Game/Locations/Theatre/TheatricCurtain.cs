namespace Quarn.Locations;

/// <summary>A stage's curtain. A tap lowers or raises it, and a pulled handle changes the set behind it.</summary>
public sealed class TheatricCurtain : SceneObject
{
    /// <summary>The number of the bare stage.</summary>
    public const int EmptyIndex = 4;

    const float RaisedY = 15.24f;
    const float Briskness = 3.5f;

    /// <summary>A set's number is its index.</summary>
    [Authored] public ToggleSet[] AllSets = [];

    /// <summary>The world y of the lowered curtain.</summary>
    [Authored] public float LoweredY;

    [Authored] public MeshAnimator? Animator;

    /// <summary>Played once whenever the curtain begins to come down.</summary>
    [Authored] public MeshAnimationAsset? SnapDownAnimation;

    [Authored] public PlayRandomClip SnapUpSound = new();
    [Authored] public PlayRandomClip SnapDownSound = new();

    /// <summary>The set that is up, or will be when the curtain rises.</summary>
    [Reported] public int CurStageSet { get; internal set; } = EmptyIndex;

    /// <summary>Raised, or on its way up.</summary>
    [Reported] public bool IsRaised { get; internal set; } = true;

    /// <summary>True from a tap or a pull until the curtain has come to rest. Further taps and pulls are refused.</summary>
    [Reported] public bool TouchInternalBusy { get; private set; }

    public TheatricCurtainTrigger? CurrentTrigger => AllSets[CurStageSet].Trigger;

    float RestingY => IsRaised ? RaisedY : LoweredY;

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableTheatricCurtain();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (AllSets.Length <= EmptyIndex) complain($"A curtain needs at least five sets. Number {EmptyIndex} is the bare stage.");
    }

    /// <summary>Pulls the handle down, and changes to its set.</summary>
    /// <returns>False if the curtain is busy, or the handle belongs to no set or to the one that is up.</returns>
    public bool TriggerPulled(TheatricCurtainTrigger handle)
    {
        var number = Array.FindIndex(AllSets, set => set.Trigger == handle);
        if (TouchInternalBusy || number < 0 || number == CurStageSet) return false;

        StartCountedRoutine(WhileBusy(SwitchSet(handle, number)));
        return true;
    }

    protected override void Start()
    {
        Node.Y = RestingY; // It may have been saved on its way.
        base.Start();
        StartCountedRoutine(LateStart());
    }

    protected override void OnRelease(Touch touch, bool insideTouchArea)
    {
        base.OnRelease(touch, insideTouchArea);
        if (!TouchInternalBusy && insideTouchArea && touch.IsTap) StartCountedRoutine(WhileBusy(IsRaised ? Lower() : Raise()));
    }

    // A step late, when the load has made the props.
    IEnumerator<Wait> LateStart()
    {
        yield return Wait.NextStep;
        ActivateSet(CurStageSet);
    }

    IEnumerator<Wait> WhileBusy(IEnumerator<Wait> steps)
    {
        TouchInternalBusy = true;
        yield return Run(steps);
        TouchInternalBusy = false;
    }

    IEnumerator<Wait> SwitchSet(TheatricCurtainTrigger handle, int number)
    {
        CurrentTrigger?.Retract();
        yield return handle.Pull();
        if (IsRaised) yield return Run(Lower());

        CurStageSet = number;
        yield return Run(Raise());
    }

    IEnumerator<Wait> Lower()
    {
        IsRaised = false;
        SnapDownSound.Play();
        if (SnapDownAnimation is not null) Animator?.Play(SnapDownAnimation);
        yield return Run(Hoist.To(Node, RestingY, Briskness));
        ActivateSet(EmptyIndex);
    }

    IEnumerator<Wait> Raise()
    {
        IsRaised = true;
        SnapUpSound.Play();
        ActivateSet(CurStageSet);
        yield return Wait.NextStep;
        yield return Run(Hoist.To(Node, RestingY, Briskness));
    }

    void ActivateSet(int number)
    {
        for (var i = 0; i < AllSets.Length; i++) AllSets[i].Show(i == number);
        DepthSorting.Sort();
    }
}
