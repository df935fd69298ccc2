namespace Quarn.Locations;

/// <summary>Opens a desk's drawers when its buttons are pressed in the order 0, 1, 1, 2. Any other press shuts them.</summary>
public sealed class DeskPuzzle : Component, IChecksContent
{
    const int Reset = 3;

    static readonly int[] Order = [0, 1, 1, 2];

    /// <summary>The drawers, which are open while their toggles are on.</summary>
    [Authored] public EffectObject[] Movers = [];

    [Authored] public EffectObject Button0 = null!, Button1 = null!, Button2 = null!, ButtonReset = null!;
    [Authored] public PlayRandomClip OnFinishedSound = new();

    /// <summary>Frame n shows that n right presses have been made.</summary>
    [Authored] public MeshAnimator? Progress;

    [Reported] public int RightPresses { get; private set; }

    public void CheckContent(Action<string> complain)
    {
        if (Button0 is null || Button1 is null || Button2 is null || ButtonReset is null)
            complain("A desk needs its four buttons.");
    }

    protected override void TurnedOn()
    {
        Button0.StatelessTappable.OnTapped += OnButton0Tap;
        Button1.StatelessTappable.OnTapped += OnButton1Tap;
        Button2.StatelessTappable.OnTapped += OnButton2Tap;
        ButtonReset.StatelessTappable.OnTapped += OnButtonResetTap;
    }

    // Drawers that are loaded open tell that the puzzle was solved.
    protected override void Start() => ShowRightPresses(Movers is [var drawer, ..] && drawer.Tappable.IsOn ? Order.Length : 0);

    protected override void TurnedOff()
    {
        Button0.StatelessTappable.OnTapped -= OnButton0Tap;
        Button1.StatelessTappable.OnTapped -= OnButton1Tap;
        Button2.StatelessTappable.OnTapped -= OnButton2Tap;
        ButtonReset.StatelessTappable.OnTapped -= OnButtonResetTap;
    }

    void OnButton0Tap() => OnButtonTap(0);

    void OnButton1Tap() => OnButtonTap(1);

    void OnButton2Tap() => OnButtonTap(2);

    void OnButtonResetTap() => OnButtonTap(Reset);

    void OnButtonTap(int index)
    {
        var isRight = RightPresses < Order.Length && index == Order[RightPresses];
        ShowRightPresses(isRight ? RightPresses + 1 : 0);
        if (!isRight)
        {
            SetDrawers(open: false);
        }
        else if (RightPresses == Order.Length)
        {
            OnFinishedSound.PlayAt(Node);
            SetDrawers(open: true);
        }
    }

    void ShowRightPresses(int count)
    {
        RightPresses = count;
        Progress?.Jump(count);
    }

    void SetDrawers(bool open)
    {
        foreach (var drawer in Movers)
            if (drawer.Tappable.IsOn != open) drawer.Tappable.SetOn(open);
    }
}
