namespace Quarn.Qa;

/// <summary>Touches and carries things by name. What lies off the screen is scrolled to, as a child would have to.</summary>
sealed class Gestures(Session session, Fingers fingers)
{
    const int MostSwipes = 16;
    const float LongestCarry = 30f;
    const float LongestHop = 2f;
    const float SecondsToSwipe = 0.3f;
    const float SecondsToSettle = 0.15f; // A finger that rests before it lifts throws nothing.

    readonly Node?[] carried = new Node?[Fingers.Count + 1];

    static Rect Reachable => Rect.Around(Aim.Screen.Center, Aim.Screen.Size - new Vector2(8f));

    // The game takes no tap on the very rim, where the hand that holds the device rests.
    static Rect Tappable => Rect.Around(Aim.Screen.Center, Aim.Screen.Size * 0.96f);

    static Rect Comfortable => Rect.Around(Aim.Screen.Center, Aim.Screen.Size * new Vector2(0.8f, 1f));

    public void Tap(Node thing) => fingers.Tap(BringIntoView(thing));

    public void Down(int finger, Node thing)
    {
        fingers.Down(finger, BringIntoView(thing));
        carried[finger] = Things.IsLoose(thing) ? thing : null;
    }

    public void Down(int finger, Vector2 place)
    {
        fingers.Down(finger, place);
        carried[finger] = null;
    }

    /// <summary>Brings the carried thing to the target's free hand, else above its surface, else to its middle.</summary>
    public void Move(int finger, Node target, float seconds)
    {
        session.StepUntil(() => target.Get<ComponentContainer>() is not { Falling: true }, LongestHop);
        var held = carried[finger]?.Get<PlaysetObject>()?.Attachment;
        var palm = Aim.FreeHandOf(target)?.HandArea;
        if (palm is not null && held?.GripPoint is not null)
            Carry(finger, palm.GetWorldCenter, _ => held.GripPoint!.Value, seconds);
        else if (palm is not null && held?.AttachDetectionArea is { } grip)
            Carry(finger, () => Aim.Beside(palm, grip, target), _ => grip.GetWorldCenter(), seconds);
        else if (FreeSpot.Above(target, carried[finger]) is { } spot) Move(finger, spot, seconds);
        else Carry(finger, () => Things.BoxOf(target).Center, thing => Things.BoxOf(thing).Center, seconds);
    }

    /// <summary>Brings the carried thing's foot to a point of the world.</summary>
    public void Move(int finger, Vector2 spot, float seconds) => Carry(finger, () => spot, Things.FootOf, seconds);

    /// <summary>Drags the empty background by a share of the window's width, in as many swipes as that takes.</summary>
    public void Scroll(float share)
    {
        for (var (left, swipes) = (share * Game.Screen.Width, 0); MathF.Abs(left) > 1f && swipes < MostSwipes; swipes++)
        {
            var finger = fingers.Free();
            var from = Aim.AtBackground(Aim.Screen.Center - new Vector2(left / 2f, 0f));
            var to = Reachable.Clamp(from + new Vector2(left, 0f));
            fingers.Down(finger, from);
            fingers.Move(finger, () => to, SecondsToSwipe);
            session.Wait(SecondsToSettle);
            fingers.Up(finger);
            left -= to.X - from.X;
        }
    }

    /// <param name="handle">The point of the carried thing that is to arrive at the spot.</param>
    void Carry(int finger, Func<Vector2> spot, Func<Node, Vector2> handle, float seconds)
    {
        fingers.Move(finger, () => Reachable.Clamp(Goal()), seconds);

        // At the screen's edge the carried thing scrolls the place, until the goal has come in.
        var restsFor = 0f;
        session.StepUntil(HasSettled, Reachable.Contains(Goal()) ? 1f : LongestCarry);

        bool HasSettled()
        {
            var goal = Goal();
            restsFor = Vector2.Distance(goal, fingers.PlaceOf(finger)) < 1f ? restsFor + Clock.StepSeconds : 0f;
            fingers.Put(finger, Reachable.Clamp(goal));
            return restsFor >= SecondsToSettle;
        }

        Vector2 Goal()
        {
            var goal = Aim.Camera.WorldToScreen(spot());
            if (carried[finger].OrNull() is not { } thing || !Things.IsDragged(thing)) return goal;

            return goal + fingers.PlaceOf(finger) - Aim.Camera.WorldToScreen(handle(thing));
        }
    }

    Vector2 BringIntoView(Node thing)
    {
        if (!thing.ActiveInTree) throw new RobotException($"{thing} is out of reach: it is hidden or switched off.");
        if (thing.Get<VornView>() is { } view) return ViewGestures.BringIntoView(session, view);

        for (var swipes = 0; swipes < MostSwipes && thing.GetInParents<Canvas>() is null; swipes++)
        {
            var x = Aim.AtThing(thing).X;
            var isUnderButton = VornUITouchManager.FindClosestRespondingView(Aim.AtThing(thing)) is not null;
            if (!isUnderButton && (swipes == 0 ? Tappable : Comfortable).Contains(Aim.Screen.Center with { X = x })) break;

            Scroll(Math.Clamp(0.5f - x / Game.Screen.Width, -0.7f, 0.7f));
            session.Wait(0.5f);
            if (MathF.Abs(Aim.AtThing(thing).X - x) < 1f) break;
        }

        // Where the view climbs a hill, what lies at its foot is seen only from further off.
        for (var step = 1; step <= 6 && !Aim.Screen.Contains(Aim.AtThing(thing)); step++)
        {
            Scroll(0.15f * (step % 2 == 0 ? step : -step));
            session.Wait(0.5f);
        }

        var place = Aim.AtThing(thing);
        if (!Aim.Screen.Contains(place)) throw new RobotException($"{thing} is out of reach: it cannot be scrolled to.");
        return place;
    }
}
