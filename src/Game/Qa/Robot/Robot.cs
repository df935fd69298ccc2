/*
 * Runs a script line by line against one session. Play handles "repeat" and "end" itself and hands
 * other commands to Do, which takes the first word and lets the chosen method read the rest from
 * the same ScriptLine. Fingers and gestures are shared by all commands, so a finger put down by
 * one line stays down for later ones until it is lifted or the game restarts. A command fails by
 * throwing a RobotException, to which Play adds the place in the script. Reports leave through the
 * write callback, pictures through the window.
 */
using System.Text;
using System.Text.Json.Nodes;

namespace Quarn.Qa;

/// <summary>Plays a script against the real game, through the same input as a child. See the README beside it.</summary>
public sealed class Robot
{
    internal const float LongestLoad = 30f;

    const float Patience = 3f; // How long "expect" waits for its claim to come true.
    const float UsualMove = 0.5f;

    readonly Session session;
    readonly Action<string, byte[]> write;
    readonly Fingers fingers;
    readonly Gestures gestures;
    /// <summary>
    /// Added to the platform's seed, so that a second random run of this robot differs from the
    /// first.
    /// </summary>
    int monkeyRuns;
    /// <summary>
    /// Null until a plain "weigh" has run. It outlives a restart, so memory can be compared across
    /// one.
    /// </summary>
    double? weighedMb;

    /// <param name="write">Keeps a report under the name that the script gave.</param>
    public Robot(Session session, Action<string, byte[]> write)
    {
        this.session = session;
        this.write = write;
        fingers = new(session);
        gestures = new(session, fingers);
    }

    /// <exception cref="RobotException">At the first line that fails, with its place.</exception>
    public void Play(string script, string name = "script")
    {
        var lines = script.Split('\n');
        // Holds the index of each open "repeat" and its passes left, the present one included. A 0
        // marks a body to be skipped.
        var repeats = new Stack<(int Line, int Left)>();
        for (var i = 0; i < lines.Length; i++)
        {
            try
            {
                var line = new ScriptLine(lines[i]);
                // Also handled inside a skipped body, so that each "end" there closes its own
                // "repeat" and not the outer one.
                if (line.Skip("repeat")) repeats.Push((i, line.Count()));
                else if (line.Skip("end")) i = Repeat(repeats) ?? i;
                else if (repeats.Any(repeat => repeat.Left == 0)) continue; // Inside a "repeat 0".
                else if (!line.IsAtEnd) Do(line);
                // Runs after the command, so a line with a word too many has already had its
                // effect when it fails.
                line.End();
            }
            catch (Exception failure) when (failure is RobotException or IOException or UnauthorizedAccessException)
            {
                // Other kinds of exception pass through without a place in the script.
                throw new RobotException($"{name}, line {i + 1}: {lines[i].Trim()}: {failure.Message}");
            }
        }
        if (repeats.TryPeek(out var open)) throw new RobotException($"{name}, line {open.Line + 1}: this repeat lacks its end.");
    }

    public void PlayAtRandom(float seconds) => new Monkey(session, fingers, Game.Platform.Seed + monkeyRuns++).Play(seconds);

    /// <summary>Drops things sloppily all over the present place; see <see cref="DropTrial"/>.</summary>
    public DropReport TryDrops(int count) => new DropTrial(session, fingers, Game.Platform.Seed).Run(count);

    /// <summary>Lets something go at every point of the present place; see <see cref="DropGrid"/>.</summary>
    /// <param name="names">Of templates, with commas between.</param>
    public GridReport TryGrid(string names) => new DropGrid(session, Game.Platform.Seed, names.Split(',')).Run();

    /// <summary>Lifts everything in the present place and puts it back; see <see cref="PutBackTrial"/>.</summary>
    public List<string> TryPuttingBack() => new PutBackTrial(session, fingers).Run();

    /// <summary>
    /// Returns once the place takes touches. The title is compared as well, since another scene may
    /// be the active one by then. The figures are reset last, so that frames drawn on the way in
    /// are not counted; the load time survives that reset.
    /// </summary>
    internal static void Enter(Session session, string title)
    {
        if (PlaysetPlugin.CurrentApp.FindScene(title) is null)
            throw new RobotException($"The catalogue has no place \"{title}\".");

        if (Game.Time.StepNumber == 0) session.Step(); // A player sees the first picture before anything else.
        SceneExit.EnterAsFromMap(title);
        session.StepUntil(() => LoadingManager.PlaceTakesTouches, LongestLoad);
        if (!LoadingManager.PlaceTakesTouches || Game.Scenes.Active.Title != title)
            throw new RobotException($"It got as far as {Game.Scenes.Active}.");
        session.Stats.Reset();
    }

    /// <summary>
    /// Sends both events without a step between or after them; the caller has to step the game.
    /// </summary>
    internal static void Press(Key key)
    {
        Game.World.Input.KeyChanged(key, isDown: true);
        Game.World.Input.KeyChanged(key, isDown: false);
    }

    /// <summary>At an "end": the line of its "repeat" if the body is to run again, else null.</summary>
    static int? Repeat(Stack<(int Line, int Left)> repeats)
    {
        if (!repeats.TryPop(out var repeat)) throw new RobotException("No repeat has begun.");
        // The pass that just ended is still counted in Left. After "repeat 2" the first "end"
        // finds 2, pushes 1 and goes back; the second finds 1 and lets the script go on. Play's
        // loop adds one to the returned index, so the "repeat" line itself is not read again.
        if (repeat.Left <= 1) return null;

        repeats.Push((repeat.Line, repeat.Left - 1));
        return repeat.Line;
    }

    void Do(ScriptLine line)
    {
        switch (line.Word())
        {
            case "goto": Enter(session, line.Name()); break;
            case "wait": session.Wait(line.Seconds()); break;
            // Must stand before the plain "tap", which would take a quoted name for a number and
            // fail.
            case "tap" when line.IsAtName: gestures.Tap(Things.Find(line.Name())); break;
            case "tap": fingers.Tap(Aim.AtFraction(line.Pair())); break;
            case "drag": Drag(line); break;
            case "down": Down(line.Finger(), line); break;
            case "move": Move(line.Finger(), line); break;
            case "up": fingers.Up(line.Finger()); break;
            case "discard": OvraDestroyer.Destroy(Things.Find(line.Name())); session.Step(); break;
            case "scroll": gestures.Scroll(line.Number()); break;
            // Move is handed over so that the shelf commands can read a goal in the same forms as
            // "move".
            case "shelf": new ShelfGestures(session, fingers, gestures).Do(line, Move); break;
            case "key": Press(line.Word().Split('+')); break;
            case "language": ViewGestures.ChooseLanguage(session, line.Word()); break;
            case "night": Sun.SetIsDay(false); break;
            case "day": Sun.SetIsDay(true); break;
            // Keeps the date and replaces the time of day; "date" does the reverse.
            case "clock": Game.Time.SetLocal(Game.Time.Local.Date + line.TimeOfDay()); break;
            case "date": Game.Time.SetLocal(line.Date() + Game.Time.Local.TimeOfDay); break;
            case "wheel": ViewGestures.Wheel(session, line); break;
            case "type": ViewGestures.Type(session, line.Name()); break;
            case "hints": MapCommands.SwitchHints(line); break;
            case "map": MapCommands.Do(session, line); break;
            case "network": OnlineCommands.SwitchNetwork(session, line); break;
            case "server": OnlineCommands.OrderServer(session, line); break;
            case "ask": OnlineCommands.Ask(session, line); break;
            case "remote": OnlineCommands.SetRemoteValue(line); break;
            case "shot": SaveShot(line); break;
            case "picture": SaveWholePlace(line); break;
            case "state": Write(line.FilePath(), Inspection.State()); break;
            // Taking the figures also resets them, so the next "stats" covers only what came after
            // this one.
            case "stats": Write(line.FilePath(), session.Stats.Take(session.Display)); break;
            case "weigh": Weigh(line); break;
            case "expect": Expect(line); break;
            case "restart": Restart(); break;
            case "monkey": PlayAtRandom(line.Seconds()); break;
            case "rummage": new Rummager(session).TapEverywhere(); break;
            case "drops": ExpectDropsToHit((int)line.Number()); break;
            case "grid": ExpectGridToBeClear(line.Name()); break;
            case "share": ExpectSharingToBeFair(line.Count(), line.Seconds()); break;
            case var word: throw new RobotException($"There is no command \"{word}\".");
        }
    }

    IDisplay Window => session.Display ?? throw new RobotException("Without a window there is no picture.");

    void SaveShot(ScriptLine line)
    {
        var path = line.FilePath();
        // Skip is evaluated first, so "optional" is taken from the line with or without a window;
        // left there, it would count as a word too many. Without a window an optional shot is
        // passed over, and any other fails.
        if (!line.Skip("optional") || session.Display is not null) Window.SavePicture(Game.World, path);
    }

    void SaveWholePlace(ScriptLine line)
    {
        var path = line.FilePath();
        var marks = Enum.GetValues<Marks>().ToDictionary(mark => $"{mark}".ToLowerInvariant());
        var wanted = Marks.None;
        while (!line.IsAtEnd)
        {
            // Marks add up, so "touches names" shows both.
            wanted |= marks.TryGetValue(line.Word(), out var mark)
                ? mark
                : throw new RobotException("A picture can show surfaces, touches, names and ruler.");
        }
        Window.Save(PlacePicture.Paint(wanted), path);
    }

    void Drag(ScriptLine line)
    {
        // With all ten fingers down, Free answers 10, and Down then refuses it.
        var finger = fingers.Free();
        Down(finger, line);
        try
        {
            Move(finger, line);
        }
        finally
        {
            fingers.Up(finger); // Also if there is no such goal, for whoever plays on.
        }
    }

    /// <summary>
    /// A place has three forms: a thing's name in quotes, "world" with two world coordinates, or
    /// two fractions of the window, where 0.5 0.5 is its middle.
    /// </summary>
    void Down(int finger, ScriptLine line)
    {
        if (line.IsAtName) gestures.Down(finger, Things.Find(line.Name()));
        else if (line.Skip("world")) gestures.Down(finger, Aim.Camera.WorldToScreen(line.Pair()));
        else gestures.Down(finger, Aim.AtFraction(line.Pair()));
    }

    void Move(int finger, ScriptLine line)
    {
        if (line.IsAtName) gestures.Move(finger, Things.Find(line.Name()), line.SecondsOr(UsualMove));
        else if (line.Skip("world")) gestures.Move(finger, line.Pair(), line.SecondsOr(UsualMove));
        else
        {
            // Read once, outside the lambda: the goal is asked for in each step, but the words can
            // be taken from the line only once.
            var place = Aim.AtFraction(line.Pair());
            fingers.Move(finger, () => place, line.SecondsOr(UsualMove));
        }
    }

    void Press(string[] names)
    {
        foreach (var name in names)
        {
            // Names must match in case. This also turns away plain numbers, which Enum.Parse would
            // accept.
            if (!Enum.IsDefined(typeof(Key), name)) throw new RobotException($"There is no key \"{name}\".");

            Press(Enum.Parse<Key>(name));
        }
        session.Step();
        session.Step();
    }

    void Expect(ScriptLine line)
    {
        // Decided before Expectation.Read takes the words. A claim that starts with a name gets 3
        // seconds, any other 30.
        var patience = line.IsAtName ? Patience : LongestLoad;
        var objection = Expectation.Read(line);
        // The objection is null while the claim holds. It is tested before the first step, so a
        // claim that is already true costs no game time.
        if (!session.StepUntil(() => objection() is null, patience)) throw new RobotException($"No, {objection()}.");
    }

    void ExpectDropsToHit(int count)
    {
        if (TryDrops(count) is { IsGoodEnough: false } report) throw new RobotException($"Too many missed.\n{report}");
    }

    void ExpectGridToBeClear(string names)
    {
        if (TryGrid(names) is { IsGoodEnough: false } report) throw new RobotException($"Too much is lost.\n{report}");
    }

    void ExpectSharingToBeFair(int children, float seconds)
    {
        var report = new SharingTrial(session, fingers, Game.Platform.Seed).Run(children, seconds);
        if (!report.IsFair) throw new RobotException($"They were in each other's way: {report}");
    }

    void Weigh(ScriptLine line)
    {
        // "weigh" alone stores the figure, and "weigh within 10" compares with it: after 200 MB,
        // up to about 220 MB passes. Comparing leaves the stored figure as it was, so slow growth
        // over several checks still adds up.
        var now = Stats.MemoryMb;
        if (!line.Skip("within")) weighedMb = now;
        else if (weighedMb is not { } before) throw new RobotException("Nothing has been weighed yet.");
        else if (now > before * (1f + line.Number() / 100f))
            throw new RobotException($"Memory grew from {before:F1} to {now:F1} MB.");
    }

    void Restart()
    {
        // The new game knows nothing of the old touches; without this, those fingers would still
        // count as down and could not be put down again.
        fingers.Forget();
        session.Restart();
    }

    void Write(string file, JsonObject report) =>
        write(file, Encoding.UTF8.GetBytes(report.ToJsonString(new() { WriteIndented = true })));
}
