namespace Quarn.Ui;

/// <summary>Finds the view that a new touch meets, and follows each touch with a <see cref="ResponderChain"/>.</summary>
public sealed class VornUITouchManager
{
    readonly List<ResponderChain> chains = [];

    /// <summary>The one that is drawn on top, among the responders that are under this point of the screen and want it.</summary>
    public static VornView? FindClosestRespondingView(Vector2 touchPosition)
    {
        VornView? closest = null;
        foreach (var view in VornUIManager.Instance.AllViews)
        {
            if (view is IVornResponder responder && IsHit(view, touchPosition) && responder.WantsTouch(touchPosition)
                && (closest is null || IsInFront(view, closest)))
                closest = view;
        }
        return closest;
    }

    public void BeginTouch(int touchID, Vector2 touchPosition)
    {
        if (FindClosestRespondingView(touchPosition) is { } view)
            chains.Add(new(new(touchID, touchPosition, Game.Time.Unscaled), view));
    }

    public void UpdateTouch(int touchID, Vector2 touchPosition) => Find(touchID)?.Update(touchPosition, VornTouchState.Updated);

    public void EndTouch(int touchID, Vector2 touchPosition) => Find(touchID)?.Update(touchPosition, VornTouchState.Ended);

    public void CancelTouch(int touchID)
    {
        if (Find(touchID) is { } touch) touch.Update(touch.Position, VornTouchState.Cancelled);
    }

    /// <summary>Once a step, when every held touch has been reported.</summary>
    public void Update()
    {
        for (var i = 0; i < chains.Count; i++)
            if (!TryRoute(chains[i])) chains.RemoveAt(i--);
    }

    // A listener that fails at the end of a touch must not be called again in every step.
    static bool TryRoute(ResponderChain chain)
    {
        try
        {
            return chain.Route();
        }
        catch (Exception error)
        {
            Log.Exception(error, "Passing a touch to a view");
            var wasOver = chain.Touch.State == VornTouchState.Cancelled;
            chain.Touch.Update(chain.Touch.Position, VornTouchState.Cancelled);
            return !wasOver;
        }
    }

    static bool IsHit(VornView view, Vector2 point)
    {
        if (view.GetViewportCamera() is not { IsLive: true } camera || view.Node.Z <= camera.Node.Z + camera.Near) return false;

        for (var outer = view; outer is not null; outer = outer.GetParentView())
        {
            if (outer.RejectsAllTouches || !outer.HitTestScreenPosition(point)) return false;
            if (outer.AcceptsHitsOutsideParent) break;
        }
        return true;
    }

    // As they are drawn: by camera, then by z, then in tree order.
    static bool IsInFront(VornView view, VornView other)
    {
        var (order, otherOrder) = (view.GetViewportCamera()!.Order, other.GetViewportCamera()!.Order);
        if (order != otherOrder) return order > otherOrder;

        return Maths.Nearly(view.Node.Z, other.Node.Z) ? view.Node.ComesAfter(other.Node) : view.Node.Z < other.Node.Z;
    }

    VornInternalTouch? Find(int touchID)
    {
        foreach (var chain in chains)
            if (chain.Touch is { State: VornTouchState.Began or VornTouchState.Updated } touch && touch.TouchID == touchID)
                return touch;
        return null;
    }
}
