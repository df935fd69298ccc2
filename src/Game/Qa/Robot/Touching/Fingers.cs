namespace Quarn.Qa;

/// <summary>The robot's ten fingers. They reach the game as a window's would. Places are screen units.</summary>
public sealed class Fingers(Session session)
{
    public const int Count = 10;

    const float TapSeconds = 0.15f;

    static readonly Vector2 TapSlip = new(4f, -3f);

    readonly Vector2?[] places = new Vector2?[Count + 1];

    static Input Input => Game.World.Input;

    public bool IsDown(int finger) => places[finger] is not null;

    public Vector2 PlaceOf(int finger) => places[finger] ?? throw new RobotException($"Finger {finger} is not down.");

    public int Free() => Enumerable.Range(1, Count).FirstOrDefault(finger => !IsDown(finger), Count);

    public void Down(int finger, Vector2 place)
    {
        if (IsDown(finger)) throw new RobotException($"Finger {finger} is down already.");

        places[finger] = place;
        Input.FingerDown(finger, place);
        session.Step();
    }

    /// <summary>Moves a finger without stepping, so that several fingers can move in one step.</summary>
    public void Put(int finger, Vector2 place)
    {
        places[finger] = place;
        Input.FingerMoved(finger, place);
    }

    /// <summary>Moves a finger with easing, like a hand. The goal is read again in each step.</summary>
    public void Move(int finger, Func<Vector2> goal, float seconds)
    {
        var from = PlaceOf(finger);
        var steps = Math.Max(1, (int)MathF.Round(seconds * Clock.StepsPerSecond));
        for (var step = 1; step <= steps; step++)
        {
            Put(finger, Vector2.Lerp(from, goal(), Ease.SineInOut.At((float)step / steps)));
            session.Step();
        }
    }

    public void Up(int finger)
    {
        Input.FingerUp(finger, PlaceOf(finger));
        places[finger] = null;
        session.Step();
        session.StepUntil(() => !Input.Touches.Any(touch => touch.Finger == finger && !touch.IsOver), seconds: 0.1f);
    }

    /// <summary>As a child taps: it takes a moment, and the finger slips a little.</summary>
    public void Tap(Vector2 place)
    {
        var finger = Free();
        Down(finger, place);
        Move(finger, () => place + TapSlip, TapSeconds - Clock.StepSeconds);
        Up(finger);
    }

    /// <summary>Forgets the fingers that were down, for a new game.</summary>
    internal void Forget() => Array.Clear(places);
}
