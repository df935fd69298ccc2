namespace Quarn.Qa;

/// <summary>Taps every fixed prop in quick succession, which sets all the machines of a place going.</summary>
public sealed class Rummager(Session session)
{
    const float ScreenOverlap = 0.1f;
    const int Finger = Fingers.Count;

    readonly Fingers fingers = new(session);
    readonly HashSet<Node> tapped = [];

    /// <summary>What takes a touch in the place and stays where it is.</summary>
    public static IEnumerable<Node> Props => TouchParserManager.Instance.AllParsers
        .Where(parser => parser.GetActiveArea() is { TestType: not AreaTestType.None } && parser.OverrideCamera is null)
        .Select(parser => parser.Node)
        .Where(node => node.Scene == Game.Scenes.Active && node.GetInParents<Canvas>() is null)
        .Where(node => !Things.CanBeDragged(node) && node.Get<ScrollingBackground>() is null)
        .Where(node => node.GetInParents<Character>() is null);

    /// <summary>Where the camera must stand to show all of the place, from left to right.</summary>
    public static List<float> Screens()
    {
        var background = Background;
        var range = background.Range;
        var stride = background.View.Width * (1f - ScreenOverlap);
        var count = (int)MathF.Ceiling((range.RightMostTouchX - range.LeftMostTouchX) / stride);
        return [.. Enumerable.Range(0, count).Select(screen => range.LeftMostTouchX + (screen + 0.5f) * stride)];
    }

    static ScrollingBackground Background =>
        ScrollingBackground.GetInstance() ?? throw new RobotException($"{Game.Scenes.Active} is no place.");

    /// <summary>Leaves out the doors and buttons that lead to another place.</summary>
    public void TapEverywhere()
    {
        tapped.UnionWith(Game.Scenes.FindAll<LoadSceneButton>().Select(door => door.Node));
        tapped.UnionWith((Elevator.Current?.Buttons ?? []).Select(button => button.TouchParser.Node));
        foreach (var x in Screens()) TapAround(x);
    }

    /// <summary>Stops early if a tap leads out of the place.</summary>
    public void TapAround(float x)
    {
        if (!LoadingManager.PlaceTakesTouches) return;

        Background.SetCameraPosClampedToScene(x, Aim.Camera.Node.Y);
        session.Step();
        var inView = Props.Where(prop => Aim.Screen.Contains(Aim.Camera.WorldToScreen(Things.BoxOf(prop).Center)));
        foreach (var prop in inView.ToList())
        {
            if (!LoadingManager.PlaceTakesTouches) return;
            if (prop.OrNull() is { ActiveInTree: true }) Tap(Aim.AtThing(prop));
        }
    }

    // A cupboard and its door lead to the same receiver, and a second tap would shut it again.
    void Tap(Vector2 place)
    {
        if (VornUITouchManager.FindClosestRespondingView(place) is not null) return;
        if (Aim.ReceiverAt(place) is not { } receiver || !tapped.Add(receiver.Node)) return;

        fingers.Down(Finger, place);
        fingers.Up(Finger);
    }
}
