namespace Quarn.Substances;

/// <summary>A toaster's slot: lowers what is put in, heats it and pops it up. A tap toasts it again.</summary>
public sealed class ToasterContainer : Container, IUpdate
{
    /// <summary>The lever. It rests at the toaster's pivot.</summary>
    [Authored] public Node PopUpSwitch = null!;

    [Authored] public Vector2 PopUpSwitchDownPosition;
    [Authored] public ClipAnimation? PopUpAnimation;

    /// <summary>Switched on while the toaster heats, for its glow and sounds.</summary>
    [Authored] public EffectObject? Element;

    const float LeverDownSeconds = 0.15f;
    const float LeverUpSeconds = 0.1f;
    const float ToastingSeconds = 1.9f;
    const float PopSeconds = 0.2f;
    const float PopHeight = 4f;
    const float PoppedDepth = 0.2f; // How far popped toast still reaches into the slot.

    Routine? popUpRoutine;

    [Reported] public bool IsToasting => popUpRoutine is { IsRunning: true };

    Item Toaster => (Item)Owner!;

    float Rim => VisualBlockingArea!.WorldRect.Max.Y;

    /// <summary>Toast stands on the slot's floor. Only what would be hidden there is raised.</summary>
    public override Vector2 CalculateContainedPosition(Item item)
    {
        if (IsStack || item.WorldCollisionDetector.GetWidthTestArea() is not { } body)
            return base.CalculateContainedPosition(item);

        var place = ContainerFit.PlaceOnFloor(this, item, body);
        var top = place.Y + body.WorldRect.Max.Y - item.Node.Y;
        return top < Rim ? place with { Y = Rim - body.GetWorldHeight() / 2f } : place;
    }

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (VisualBlockingArea is null) complain("A toaster needs a VisualBlockingArea: its front.");
        if (Node.GetInParents<Item>() is null) complain("A toaster's slot must be a part of an item.");
    }

    public void Update(float seconds)
    {
        var goal = IsToasting ? PopUpSwitchDownPosition : Vector2.Zero;
        var speed = PopUpSwitchDownPosition.Length() / (IsToasting ? LeverDownSeconds : LeverUpSeconds);
        if (PopUpSwitch.LocalXY != goal) PopUpSwitch.LocalXY = Maths.MoveTowards(PopUpSwitch.LocalXY, goal, speed * seconds);
    }

    protected override void Created()
    {
        base.Created();
        Toaster.StatelessTappable.OnTapped += OnTapped;
    }

    // Toast that is loaded stays as it was left.
    protected override void AddContentPre(Item item)
    {
        base.AddContentPre(item);
        if (!item.IsLoading) StartToaster(item);
    }

    protected internal override void RemoveContent(Item item)
    {
        base.RemoveContent(item);
        Toaster.StopCountedRoutine(popUpRoutine);
        OnReceiveItemSound.Stop();
    }

    void OnTapped()
    {
        if (IsToasting || !HasContent) return;

        var toast = Contents[0];
        base.RemoveContent(toast);
        AddContentPre(toast);
        AddContent(toast);
    }

    void StartToaster(Item item)
    {
        Toaster.StopCountedRoutine(popUpRoutine);
        popUpRoutine = Toaster.StartCountedRoutine(PopUpRoutine(item));
    }

    IEnumerator<Wait> PopUpRoutine(Item item)
    {
        var isDone = false;
        try
        {
            Element?.Tappable.TurnOn();
            TurnOnCooking(true);
            yield return Wait.Seconds(LeverDownSeconds + ToastingSeconds);
            isDone = true;
        }
        finally // Also when the toast is taken out, or the toaster lifted; then the bell stays silent.
        {
            Element?.Tappable.TurnOff(silently: !isDone);
            TurnOnCooking(false);
        }

        PopUpAnimation?.Play();
        var rise = Rim - PoppedDepth - item.Footprint.Min.Y;
        item.Motions.ArcToGoal(
            this, item.Node.LocalPosition, item.Node.LocalXY + new Vector2(0f, rise), PopSeconds, PopHeight,
            bounce: true, playSound: true, instantSortAtLerptime: 0f);
    }
}
