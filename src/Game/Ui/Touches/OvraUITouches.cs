namespace Quarn.Ui;

/// <summary>Hands the views the fingers that the receiver beside it has won, and the mouse wheel.</summary>
[MadeByCode]
public sealed class OvraUITouches : Component, IUpdate
{
    VornUITouchManager manager = null!;

    protected override int StepOrder => StepOrders.UiTouches;

    public void Update(float dt)
    {
        manager.Update();
        if (World.Input.Wheel != Vector2.Zero && !TouchParserManager.Instance.BlockAllInputs) TurnWheel(World.Input);
    }

    protected override void Created()
    {
        var parser = Node.Need<OvraUITouchInputParser>();
        manager = parser.TouchManager;
        parser.OnPick += (touch, _) => manager.BeginTouch(touch.Finger, touch.Position);
        parser.OnMove += (touch, _) => manager.UpdateTouch(touch.Finger, touch.Position);
        parser.OnHold += (touch, _) => manager.UpdateTouch(touch.Finger, touch.Position);
        parser.OnRelease += Release;
        parser.OnForceRelease += Release;
    }

    // The innermost list under the mouse that can go that way.
    static void TurnWheel(Input input)
    {
        var underMouse = VornUITouchManager.FindClosestRespondingView(input.WheelPosition);
        for (var view = underMouse; view is not null; view = view.GetParentView())
            if (view is VornScrollView list && list.TryTurnWheel(input.Wheel)) return;
    }

    // Losing the focus, or a change of place, taps no button.
    void Release(Touch touch, bool inside)
    {
        if (touch.Phase == TouchPhase.Cancelled || TouchParserManager.Instance.BlockAllInputs) manager.CancelTouch(touch.Finger);
        else manager.EndTouch(touch.Finger, touch.Position);
    }
}
