namespace Quarn.Qa;

/// <summary>
/// Brothers and sisters at one screen, each with a finger of their own: they swipe, carry things to the next screen, tap, and
/// rest an arm on the glass. Counts whose doings came to nothing because of the others.
/// </summary>
sealed class SharingTrial(Session session, Fingers fingers, int seed)
{
    const float SmallestScroll = 0.05f; // Of the view's width. A swipe that moves the view less has done nothing.
    const float CarriedFar = 0.5f;
    const float AtTheEnd = 0.01f; // So near to the end of the place, in world units, the view is there.
    const float Patience = 5f; // How long a child holds a thing at the edge before it gives up.
    const int TriesToAim = 40;

    readonly Chance chance = new(seed);
    readonly SharingReport report = new();

    static ScrollingBackground Place =>
        ScrollingBackground.GetInstance() ?? throw new RobotException($"Nothing can be shared in {Game.Scenes.Active}.");

    public SharingReport Run(int children, float seconds)
    {
        var playing = Enumerable.Range(1, children).Select(Play).ToList();
        for (var until = Game.Time.Now + seconds; Game.Time.Now < until && LoadingManager.PlaceTakesTouches; session.Step())
            foreach (var child in playing) child.MoveNext();

        for (var finger = 1; finger <= children; finger++)
            if (fingers.IsDown(finger)) fingers.Up(finger);
        return report;
    }

    // Each child's doings go on by one step of the game at a time.
    IEnumerator<Wait> Play(int finger)
    {
        while (true)
        {
            var doing = chance.Value switch
            {
                < 0.45f => Swipe(finger),
                < 0.7f => CarryToTheEdge(finger),
                < 0.85f => Press(finger, chance.Range(0.05f, 0.3f)),
                _ => Press(finger, chance.Range(1f, 4f)),
            };
            while (doing.MoveNext()) yield return doing.Current;
            for (var pause = Steps(chance.Range(0.1f, 1f)); pause > 0; pause--) yield return Wait.NextStep;
        }
    }

    IEnumerator<Wait> Swipe(int finger)
    {
        if (Find(IsFixed) is not { } from) yield break;

        var way = WayWithRoom();
        var before = Place.View.Min.X;
        var to = from - new Vector2(way * chance.Range(0.25f, 0.5f) * Game.Screen.Width, chance.Range(-80f, 80f));
        fingers.Down(finger, from);
        for (int step = 1, steps = Steps(chance.Range(0.15f, 0.6f)); step <= steps; step++)
        {
            fingers.Put(finger, Vector2.Lerp(from, to, (float)step / steps));
            yield return Wait.NextStep;
        }
        fingers.Up(finger);
        for (var glide = Steps(0.2f); glide > 0; glide--) yield return Wait.NextStep;

        report.AddSwipe((Place.View.Min.X - before) * way >= SmallestScroll * Place.View.Width);
    }

    IEnumerator<Wait> CarryToTheEdge(int finger)
    {
        if (Find(static receiver => receiver.Node.Get<Item>() is { Drag.Enabled: true }) is not { } from) yield break;
        if (Aim.ReceiverAt(from)?.Node.Get<Item>() is not { } thing) yield break;

        var way = WayWithRoom();
        var edge = new Vector2(way > 0f ? Game.Screen.Width - 40f : 40f, chance.Range(400f, 800f));
        fingers.Down(finger, from);
        for (int step = 1, steps = Steps(0.5f); step <= steps; step++)
        {
            fingers.Put(finger, Vector2.Lerp(from, edge, (float)step / steps));
            yield return Wait.NextStep;
        }

        // The others may have moved the view meanwhile, so that the place ends sooner.
        var isLifted = thing.HoldStart;
        var goesOn = RoomTo(way) > AtTheEnd;
        var far = RoomTo(way) - CarriedFar * Place.View.Width;
        bool HasArrived() => RoomTo(way) <= MathF.Max(AtTheEnd, far);
        for (var wait = Steps(Patience); wait > 0 && !HasArrived(); wait--) yield return Wait.NextStep;

        if (isLifted && goesOn) report.AddCarry(HasArrived());
        fingers.Up(finger);
    }

    IEnumerator<Wait> Press(int finger, float seconds)
    {
        if (Find(IsFixed) is not { } place) yield break;

        fingers.Down(finger, place);
        for (var steps = Steps(seconds); steps > 0; steps--) yield return Wait.NextStep;
        fingers.Up(finger);
    }

    static int Steps(float seconds) => (int)MathF.Ceiling(seconds * Clock.StepsPerSecond);

    // The wall, and furniture from which a swipe scrolls too; nothing that slides, or leads out of the place.
    static bool IsFixed(TouchInputParser receiver) =>
        receiver.Node.Get<LoadSceneButton>() is null
        && receiver.Node.Get<ComponentContainer>() is ScrollingBackground or EffectObject or SceneObject { Drag.Enabled: false };

    /// <summary>A point in the middle of the screen at which the receiver suits.</summary>
    Vector2? Find(Func<TouchInputParser, bool> suits)
    {
        for (var tries = 0; tries < TriesToAim; tries++)
        {
            var place = new Vector2(chance.Range(0.15f, 0.85f), chance.Range(0.1f, 0.9f)) * Game.Screen.Size;
            if (VornUITouchManager.FindClosestRespondingView(place) is null
                && Aim.ReceiverAt(place) is { } receiver && suits(receiver)) return place;
        }
        return null;
    }

    /// <summary>1 to see what lies to the right, -1 for the left: by chance, if the place goes on far enough both ways.</summary>
    float WayWithRoom()
    {
        var (left, right) = (RoomTo(-1f), RoomTo(1f));
        var isByChance = MathF.Min(left, right) > CarriedFar * Place.View.Width;
        return (isByChance ? chance.Value < 0.5f : right > left) ? 1f : -1f;
    }

    /// <summary>How far the view can still go that way.</summary>
    static float RoomTo(float way) =>
        way > 0f ? Place.Range.RightMostTouchX - Place.View.Max.X : Place.View.Min.X - Place.Range.LeftMostTouchX;
}
