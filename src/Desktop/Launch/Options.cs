/*
 * Turns the command line into one immutable record that the rest of the start reads. Parse takes
 * the words from left to right, and each option replaces the record by a changed copy, so a
 * repeated option keeps its last value. Rules that join two options are checked after the last
 * word. Whatever breaks a rule ends in a UsageException. IsRobot and Size are worked out from the
 * other values when they are read.
 */
using System.Globalization;

namespace Quarn.Desktop;

/// <summary>
/// Program prints only its message and exits with 2. DataFolder throws it too for an unfit folder,
/// and PersonRun for a place that the catalogue lacks.
/// </summary>
sealed class UsageException(string message) : Exception(message);

/// <summary>What the command line asks for.</summary>
sealed record Options
{
    public const string Usage = """
        ./play                    plays
          --place TITLE           goes straight to this place
          --size WxH              the window's size, else as large as the screen allows (for the robot 1280x720)
          --data DIR              another folder for saves and preferences
          --server URL            talks to this server, not to the stand-in inside the game
          --seed N                the random numbers
          --robot FILE            lets the robot play this script, with fresh saves unless --data is given
          --monkey SECONDS        plays at random once the script has ended
          --headless              the robot plays without window and sound, as fast as it can
          --picture TITLE         paints the whole of this place, by day and by night, into out/pictures
          --show WHAT,WHAT        adds to those pictures: surfaces, touches, names, ruler
          --drops N               with --place: drops things and people N times with a child's aim, and prints what missed
          --grid NAME,NAME        with --place: lets these go at every point of it, and prints what then is hidden or stuck
        """;

    public bool WantsHelp { get; private init; }

    public string? Place { get; private init; }

    /// <summary>Null for as large as the screen allows. The robot's pictures are the same on every screen.</summary>
    public Vector2? Size
    {
        // Worked out at each read, so --size may stand before or after the options that make this
        // a robot's run. A given size wins either way.
        get => field ?? (IsRobot ? new(1280f, 720f) : null);
        private init;
    }

    public string? Data { get; private init; }

    public Uri? Server { get; private init; }

    public int? Seed { get; private init; }

    public string? Script { get; private init; }

    public int MonkeySeconds { get; private init; }

    public int Drops { get; private init; }

    public string? Grid { get; private init; }

    public bool IsHeadless { get; private init; }

    /// <summary>The title of the place to paint.</summary>
    public string? Picture { get; private init; }

    public string Show { get; private init; } = "";

    public bool IsRobot => Script is not null || Picture is not null || MonkeySeconds > 0 || Drops > 0 || Grid is not null;

    public static Options Parse(string[] arguments)
    {
        var options = new Options();
        var words = new Queue<string>(arguments);
        while (words.TryDequeue(out var option))
        {
            options = option switch
            {
                "--help" or "-h" => options with { WantsHelp = true },
                "--place" => options with { Place = Value() },
                "--size" => options with { Size = Pair(Value().Split('x')) },
                "--data" => options with { Data = Value() },
                "--server" => options with { Server = Network.ParseAddress(Value()) ?? throw Bad() },
                "--seed" => options with { Seed = Number(Value(), int.MinValue) },
                "--robot" => options with { Script = Value() },
                "--monkey" => options with { MonkeySeconds = Number(Value(), 1) },
                "--drops" => options with { Drops = Number(Value(), 1) },
                "--grid" => options with { Grid = Value() },
                "--headless" => options with { IsHeadless = true },
                "--picture" => options with { Picture = Value() },
                "--show" => options with { Show = Value() },
                _ => throw new UsageException($"There is no option {option}. --help lists the options."),
            };

            // Takes the next word off the queue, so the loop goes on behind it. In "--place
            // --headless" the second word counts as an option, and --place is refused for want of
            // a value.
            string Value() => words.TryDequeue(out var value) && IsValue(value) ? value : throw Bad();
            // "800x600" splits into two sides and passes; "800" and "8x6x4" do not, nor does a
            // side below 1.
            Vector2 Pair(string[] sides) => sides.Length == 2 ? new(Number(sides[0], 1), Number(sides[1], 1)) : throw Bad();
            // For text that is no whole number, or one too large for an int, TryParse returns
            // false, and it is refused like a number below the least.
            int Number(string text, int least) =>
                int.TryParse(text, CultureInfo.InvariantCulture, out var number) && number >= least ? number : throw Bad();
            UsageException Bad() => new($"{option} lacks a value that makes sense. --help lists the options.");
        }
        // Program unwraps Size when there is no window, and relies on this check: a headless run
        // is a robot's, and so has a size.
        if (options is { IsHeadless: true, IsRobot: false })
            throw new UsageException("--headless needs --robot, --monkey, --drops or --grid.");
        if (options is { Show: not "", Picture: null }) throw new UsageException("--show needs --picture.");
        if (options is { Drops: > 0, Place: null } or { Grid: not null, Place: null })
            throw new UsageException("--drops and --grid need --place.");

        return options;
    }

    /// <summary>
    /// Only two dashes mark an option, so "--seed -5" is accepted.
    /// </summary>
    static bool IsValue(string word) => !string.IsNullOrWhiteSpace(word) && !word.StartsWith("--", StringComparison.Ordinal);
}
