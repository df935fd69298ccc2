namespace Quarn.Locations;

/// <summary>A cave that opens when all its mushrooms, which a stone button raises, are tapped within five seconds.</summary>
public sealed class CavePuzzle : ComponentContainer, IUpdate
{
    /// <param name="Button">Its mover raises it, and its stateless tappable reports taps.</param>
    /// <param name="Light">Shown while its tap counts.</param>
    public readonly record struct Mushroom([property: Authored] EffectObject Button, [property: Authored] Node Light);

    const float MushroomCountdownTime = 5f;
    const float ParticleHeight = 1f;

    /// <summary>A tap here shuts the open cave.</summary>
    [Authored] public TouchInputParser? TouchParser;

    [Authored] public EffectObject StoneButton = null!;
    [Authored] public Mushroom[] Mushrooms = [];

    /// <summary>Its mover opens it.</summary>
    [Authored] public EffectObject CaveDoor = null!;

    /// <summary>Its frames show the countdown; the last one is also shown while none runs.</summary>
    [Authored] public MeshAnimator? Hourglass;

    // Effects that remove themselves: for a tap on a mushroom, and for its rising.
    [Authored] public Template? MushroomActiveParticle, MushroomPopParticle;

    [Authored] public ParticleSystem? CaveDoorParticles;
    [Authored] public PlayRandomClip TimeIsUpSound = new();

    /// <summary>Burns inside the cave, and shines out only while it is open.</summary>
    [Authored] public LightSource? Lamp;

    bool[] mushroomButtonsToggled = [];
    float countDownTimer;

    [Reported] public bool IsOpen => Door.HasMoved;

    [Reported] public bool MushroomsActivated => Mushrooms[0].Button.Mover.HasMoved;

    ObjectMover Door => CaveDoor.Mover;

    public void Update(float dt)
    {
        if (Lamp is not null && Lamp.IsTurnedOn != IsOpen) Lamp.TurnOnOffInstantly(IsOpen);
        if (countDownTimer <= 0f) return;

        countDownTimer -= dt;
        if (countDownTimer <= 0f)
        {
            Array.Clear(mushroomButtonsToggled);
            if (!IsOpen) TimeIsUpSound.Play();
        }
        ShowCountdown();
    }

    protected override void Created()
    {
        base.Created();
        mushroomButtonsToggled = new bool[Mushrooms.Length];
        foreach (var (index, mushroom) in Mushrooms.Index())
            mushroom.Button.StatelessTappable.OnTapped += () => TappedMushroom(index);
        StoneButton.Tappable.OnSwitched += ToggleMushroomsUp;
        TouchParser?.OnRelease += CloseCaveDoor;
    }

    protected override void Start()
    {
        base.Start();
        ShowCountdown();
        Run(DelayedDisableMushrooms());
    }

    // The mushrooms must have started: a disabled tappable would not take its animator.
    IEnumerator<Wait> DelayedDisableMushrooms()
    {
        yield return Wait.NextStep;
        foreach (var (button, _) in Mushrooms)
        {
            button.StatelessTappable.MyEnabled = MushroomsActivated;
            button.StatelessTappable.OnTapped -= button.Mover.SwitchState; // Only the stone button moves a mushroom.
        }
    }

    void ToggleMushroomsUp(bool silently, bool remotely)
    {
        if (silently) return;

        var goUp = !MushroomsActivated;
        foreach (var (button, _) in Mushrooms)
        {
            if (goUp) SpawnParticles(MushroomPopParticle, button);
            button.Mover.SwitchState();
            button.StatelessTappable.MyEnabled = goUp;
        }
    }

    void TappedMushroom(int index)
    {
        mushroomButtonsToggled[index] = true;
        if (countDownTimer <= 0f) countDownTimer = MushroomCountdownTime;
        else if (!mushroomButtonsToggled.Contains(false)) OpenCaveDoor();
        SpawnParticles(MushroomActiveParticle, Mushrooms[index].Button);
        ShowCountdown();
    }

    void ShowCountdown()
    {
        for (var i = 0; i < Mushrooms.Length; i++) Mushrooms[i].Light.SetActiveAndRestack(mushroomButtonsToggled[i]);

        var spent = 1f - MathF.Max(countDownTimer, 0f) / MushroomCountdownTime;
        Hourglass?.Jump((int)(spent * Hourglass.LastIndex));
    }

    void OpenCaveDoor()
    {
        if (IsOpen || Door.IsMoving) return;

        foreach (var (button, _) in Mushrooms) button.StatelessTappable.TapSounds.Stop();
        MoveDoor();
    }

    void CloseCaveDoor(Touch touch, bool insideTouchArea)
    {
        if (touch.IsTapNotSwipe && IsOpen && !Door.IsMoving) MoveDoor();
    }

    void MoveDoor()
    {
        CaveDoorParticles?.Play();
        Door.SwitchState();
    }

    static void SpawnParticles(Template? effect, EffectObject mushroom) =>
        effect?.BurstAt(mushroom.Node.Position2D + new Vector2(0f, ParticleHeight));
}
