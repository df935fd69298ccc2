namespace Quarn.Core;

/// <summary>Offers each new finger to all parsers, and sends its later phases to those that won it.</summary>
public sealed class TouchParserManager : Singleton<TouchParserManager>, IUpdate
{
    readonly List<TouchInputParser> parsers = [];
    readonly Dictionary<int, TouchContest> contests = [];
    readonly TouchContest trial = new();

    /// <summary>While locked, nothing is picked or moved, but lifted fingers still let go.</summary>
    public OwnedLock Block { get; } = new();

    public bool BlockAllInputs => Block.IsLocked;

    /// <summary>The live parsers, in the order in which they were turned on.</summary>
    public ListView<TouchInputParser> AllParsers => new(parsers);

    protected override int StepOrder => StepOrders.Touches;

    /// <summary>Whether this finger is on the screen, or left it in this step.</summary>
    public static bool HasTouchIndex(int finger)
    {
        foreach (var touch in Game.World.Input.Touches)
            if (touch.Finger == finger) return true;
        return false;
    }

    /// <summary>Forgets who won which finger.</summary>
    public static void CleanUp()
    {
        foreach (var contest in Instance.contests.Values) contest.Begin();
    }

    public void ReleaseAll()
    {
        // A copy, because a parser that lets go may turn itself off.
        foreach (var parser in parsers.ToArray()) Guard(parser, default, static (parser, _) => parser.ForceRelease());
    }

    /// <summary>Who would win a finger that came down here now.</summary>
    public ListView<TouchInputParser> WinnersAt(Vector2 place)
    {
        var touch = new Touch(0, place, default, TouchPhase.Began);
        trial.Begin();
        foreach (var parser in parsers) parser.MyTouchTest(touch, trial);
        trial.LeaveToWhatIsSeen(touch);
        trial.FilterWinners();
        return new(trial.Winners);
    }

    /// <summary>Once a finger on a part of a loose thing moves, lets the whole follow it too. False if it is on none.</summary>
    public bool TryCarryWhole(Touch touch)
    {
        var contest = contests[touch.Finger];
        if (contest.Whole is not { } whole) return false;

        if (touch.HasMoved && !contest.Winners.Contains(whole))
        {
            whole.MyTouchFunction(new(touch.Finger, touch.Position - touch.Movement, default, TouchPhase.Began));
            contest.Winners.Add(whole);
        }
        return true;
    }

    public void Update(float dt)
    {
        var touches = World.Input.Touches;
        if (touches.Count == 0) FixStaleTouches();

        foreach (var touch in touches)
            if (touch.Phase == TouchPhase.Began) Offer(touch);
        foreach (var touch in touches)
            if (touch.IsOver || !BlockAllInputs) Dispatch(touch);
    }

    internal void Add(TouchInputParser parser) => parsers.Add(parser);

    internal void Drop(TouchInputParser parser) => parsers.Remove(parser);

    void Offer(Touch touch)
    {
        if (!contests.TryGetValue(touch.Finger, out var contest)) contests[touch.Finger] = contest = new();
        contest.Begin();
        if (BlockAllInputs) return;

        FixStaleTouches();
        foreach (var parser in parsers) parser.MyTouchTest(touch, contest);
        contest.LeaveToWhatIsSeen(touch);
        contest.FilterWinners();
        contest.FindWhole(touch);
    }

    void Dispatch(Touch touch)
    {
        if (contests.GetValueOrDefault(touch.Finger)?.Winners is not { } winners) return;

        for (var i = 0; i < winners.Count; i++) Guard(winners[i], touch, static (parser, touch) => parser.MyTouchFunction(touch));
        if (touch.IsOver) winners.Clear();
    }

    void FixStaleTouches()
    {
        for (var i = 0; i < parsers.Count; i++)
            if (parsers[i].HoldsFinger) Guard(parsers[i], default, static (parser, _) => parser.FixStaleTouches());
    }

    // Logs an error in one parser, so that the other parsers and fingers still get their turn.
    static void Guard(TouchInputParser parser, Touch touch, Action<TouchInputParser, Touch> call)
    {
        try
        {
            call(parser, touch);
        }
        catch (Exception error)
        {
            Log.Exception(error, parser.ToString());
        }
    }
}
