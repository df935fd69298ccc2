namespace Quarn.Locations;

/// <summary>A shop display that opens when its buttons are pressed in the right order, and in time.</summary>
public sealed class MallDisplayPuzzle : Component, IUpdate, IChecksContent
{
    const float PlaybackSeconds = 0.1f;

    static readonly Vector2 OutOfSight = new(500f, 500f);

    /// <summary>The parts that open. They remember that they are open; the shelves hide when the first has shut.</summary>
    [Authored] public EffectObject[] Movers = [];

    [Authored] public EmojiButton[] Buttons = [];

    /// <summary>The right order, as positions in <see cref="Buttons"/>.</summary>
    [Authored] public int[] ButtonCombination = [];

    /// <summary>Seconds from the first right press to the last.</summary>
    [Authored] public float TimeLimit = 2f;

    /// <summary>One lights up for each right press.</summary>
    [Authored] public StepLight[] StepLights = [];

    /// <summary>Shuts the display at a tap.</summary>
    [Authored] public EffectObject ButtonReset = null!;

    /// <summary>Holds the shelves and their prizes. It is at the local (0, 0) only while the display is open.</summary>
    [Authored] public ComponentContainer SurfacesParentObject = null!;

    [Authored] public PlayRandomClip OnFinishedSound = new();
    [Authored] public ParticleSystem? OnFinishedParticles;

    float secondsLeft;

    [Reported] public int RightPresses { get; private set; }

    [Reported] public bool IsOpen => Movers[0].Tappable.IsOn;

    public void CheckContent(Action<string> complain)
    {
        if (Movers.Length == 0 || ButtonReset is null || SurfacesParentObject is null)
            complain("A MallDisplayPuzzle needs Movers, a ButtonReset and a SurfacesParentObject.");
        if (ButtonCombination.Length == 0 || Array.Exists(ButtonCombination, index => index < 0 || index >= Buttons.Length))
            complain($"The ButtonCombination needs numbers from 0 to {Buttons.Length - 1}.");
    }

    public void Update(float dt)
    {
        if (secondsLeft <= 0f) return;

        secondsLeft -= dt;
        if (secondsLeft <= 0f) Reset();
    }

    protected override void TurnedOn()
    {
        foreach (var button in Buttons) button.Tapped += OnButtonTap;
        ButtonReset.StatelessTappable.OnTapped += Reset;
        Movers[0].Mover.OnMoveBackFinished += HideSurfaces;
    }

    protected override void Start()
    {
        SetButtonsLocked(IsOpen);
        SetRightPresses(IsOpen ? ButtonCombination.Length : 0);
        if (IsOpen) ShowSurfaces();
        else HideSurfaces();
    }

    protected override void TurnedOff()
    {
        foreach (var button in Buttons) button.Tapped -= OnButtonTap;
        ButtonReset.StatelessTappable.OnTapped -= Reset;
        Movers[0].Mover.OnMoveBackFinished -= HideSurfaces;
    }

    void OnButtonTap(EmojiButton button)
    {
        if (IsOpen) return; // Locking the buttons releases the other fingers that are on them.
        if (button != Buttons[ButtonCombination[RightPresses]])
        {
            SetRightPresses(0);
            return;
        }

        if (RightPresses == 0) secondsLeft = TimeLimit;
        SetRightPresses(RightPresses + 1);
        if (RightPresses == ButtonCombination.Length) Open();
    }

    void Open()
    {
        secondsLeft = 0f;
        OnFinishedSound.PlayAt(Node);
        OnFinishedParticles?.Play();
        Onlookers.React(FaceExpressionEnum.Surprised);
        ShowSurfaces();
        SetMovers(isOn: true);
        SetButtonsLocked(true);
        Run(PlayBack());
    }

    void Reset()
    {
        SetMovers(isOn: false);
        SetRightPresses(0);
        SetButtonsLocked(false);
    }

    IEnumerator<Wait> PlayBack()
    {
        foreach (var index in ButtonCombination)
        {
            Buttons[index].Show(isPressed: true);
            yield return Wait.Seconds(PlaybackSeconds);
            Buttons[index].Show(isPressed: false);
        }
    }

    void SetRightPresses(int count)
    {
        RightPresses = count;
        for (var i = 0; i < StepLights.Length; i++) StepLights[i].Show(i < count);
    }

    void SetMovers(bool isOn)
    {
        foreach (var part in Movers)
            if (part.Tappable.IsOn != isOn) part.Tappable.SetOn(isOn);
    }

    void SetButtonsLocked(bool isLocked)
    {
        foreach (var button in Buttons) button.TouchParser.SetTouchBusy(this, isLocked);
    }

    void ShowSurfaces()
    {
        SurfacesParentObject.Node.LocalXY = Vector2.Zero;
        SurfacesParentObject.Restack();
    }

    void HideSurfaces() => SurfacesParentObject.Node.LocalXY = OutOfSight;
}
