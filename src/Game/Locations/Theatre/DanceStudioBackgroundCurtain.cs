namespace Quarn.Locations;

/// <summary>A backdrop that its mover rolls down and up. Each button shows its picture, or rolls it away again.</summary>
public sealed class DanceStudioBackgroundCurtain : EffectObject
{
    [Authored] public ComponentContainer[] Backgrounds = [];

    /// <summary>One for each background.</summary>
    [Authored] public EffectObject[] BackgroundButtons = [];

    int? nextIndex;

    /// <summary>Not saved: each visit begins with the first picture.</summary>
    [Reported] public int CurrentBackgroundIndex { get; private set; }

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (BackgroundButtons.Length != Backgrounds.Length)
            complain("Each of the Backgrounds needs one of the BackgroundButtons.");
    }

    protected override void Created()
    {
        base.Created();
        Mover.OnMoveBackFinished += ShowNext;
        foreach (var (index, button) in BackgroundButtons.Index()) button.StatelessTappable.OnTapped += () => Select(index);
    }

    protected override void Start()
    {
        base.Start();
        Hang(0);
    }

    void Select(int index)
    {
        if (Mover.IsMoving) return;

        nextIndex = Mover.HasMoved && index == CurrentBackgroundIndex ? null : index;
        if (Mover.HasMoved) Mover.MoveBack();
        else ShowNext();
    }

    void ShowNext()
    {
        if (nextIndex is not { } index) return;

        nextIndex = null;
        Hang(index);
        Mover.Move();
    }

    void Hang(int index)
    {
        CurrentBackgroundIndex = index;
        for (var i = 0; i < Backgrounds.Length; i++) Backgrounds[i].Node.Active = i == index;
        Restack();
    }
}
