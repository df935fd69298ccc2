namespace Quarn.Ui;

/// <summary>
/// Shares one touch among the view under it and the responders around that. Each claims its touch types, and an outer one gets
/// only what is left. When the touch becomes a pan, those that cannot follow give way to an outer one that pans.
/// </summary>
sealed class ResponderChain
{
    const float DelayTouchInSubviewsDuration = 0.33f;

    readonly List<Link> links = []; // Innermost first.

    public ResponderChain(VornInternalTouch touch, VornView innermost)
    {
        Touch = touch;
        for (var view = innermost; view is not null; view = view.GetParentView())
            if (view is IVornResponder responder && MayTakePart(responder, touch)) links.Add(new(view, responder));
    }

    public VornInternalTouch Touch { get; }

    /// <summary>Tells the responders what the touch did last. False when it is over.</summary>
    public bool Route()
    {
        var state = Touch.State;
        var unclaimed = TouchType.All;
        for (var i = 0; i < links.Count; i++)
        {
            var link = links[i];
            if (!link.View.IsLive)
            {
                links.RemoveAt(i--);
                Cancel(link);
                continue;
            }

            var types = link.Responder.GetRespondsToTouchTypesMask();
            if ((types & unclaimed) == 0)
            {
                Cancel(link);
                continue;
            }

            unclaimed &= ~types;
            if (state != VornTouchState.Ended && IsDelayed(i, types)) continue;

            if (GivesWay(i, types))
            {
                links.RemoveAt(i--);
                Cancel(link);
                continue;
            }

            if (types != TouchType.Tap) unclaimed = TouchType.None;
            state = Deliver(link, state);
        }
        return state is VornTouchState.Began or VornTouchState.Updated;
    }

    // A list under a finger wants no second one, but it takes part, so that a second finger which pans taps no button in it.
    static bool MayTakePart(IVornResponder responder, VornInternalTouch touch) =>
        responder.WantsTouch(touch.Position) || responder.ShouldDelayTouchesInSubviews();

    bool IsDelayed(int index, TouchType types) =>
        types == TouchType.Tap && Game.Time.Unscaled - Touch.StartTime < DelayTouchInSubviewsDuration
        && IsAnyFurtherOut(index, static outer => outer.ShouldDelayTouchesInSubviews());

    bool GivesWay(int index, TouchType types) =>
        Touch.Type != TouchType.Tap && (types & Touch.Type) == 0
        && IsAnyFurtherOut(index, static outer => (outer.GetRespondsToTouchTypesMask() & TouchType.Pan) != 0);

    bool IsAnyFurtherOut(int index, Predicate<IVornResponder> holds)
    {
        for (var i = index + 1; i < links.Count; i++)
            if (links[i].View.IsLive && holds(links[i].Responder)) return true;
        return false;
    }

    VornTouchState Deliver(Link link, VornTouchState state)
    {
        if (!link.HasResponded && state != VornTouchState.Cancelled)
        {
            link.HasResponded = true;
            link.Responder.TouchBegan(Touch);
            if (state == VornTouchState.Ended) link.Responder.TouchEnded(Touch);
        }
        else if (state == VornTouchState.Updated) link.Responder.TouchUpdated(Touch);
        else if (state == VornTouchState.Ended) link.Responder.TouchEnded(Touch);
        else
        {
            // Also a touch of which nothing was heard since it began: nobody would ever end it.
            Cancel(link);
            return VornTouchState.Cancelled;
        }
        return state;
    }

    void Cancel(Link link)
    {
        if (!link.HasResponded) return;

        link.HasResponded = false;
        if (link.View.Exists()) link.Responder.TouchCancelled(Touch);
    }

    sealed record Link(VornView View, IVornResponder Responder)
    {
        public bool HasResponded { get; set; }
    }
}
