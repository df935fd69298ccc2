namespace Quarn;

/// <summary>All that a game is given from outside: by the desktop program, a test or a tool.</summary>
/// <param name="Data">Where saves and preferences are kept.</param>
public sealed record Platform(ContentPack Content, Folder Data)
{
    static readonly ContentKinds GameKinds = new(typeof(Game).Assembly);

    public ContentKinds Kinds { get; init; } = GameKinds;

    /// <summary>Gathers mistakes in content; without it they go to the log.</summary>
    public ContentProblems? Problems { get; init; }

    public IHost Host { get; init; } = new NoHost();

    public Network Network { get; init; } = Network.None();

    public int Seed { get; init; } = 1;

    /// <summary>By default not a full hour, so that no clock chimes in a test.</summary>
    public DateTimeOffset StartTime { get; init; } = new(2025, 6, 1, 12, 10, 0, TimeSpan.Zero);

    /// <summary>How long the game has been running already: a test need not wait for what only days of play bring out.</summary>
    public TimeSpan Age { get; init; }

    public Vector2 WindowSize { get; init; } = new(1920f, 1080f);

    /// <summary>Without one, sounds take their time by the game's clock and are not heard.</summary>
    public ISoundDevice? SoundDevice { get; init; }

    public IPictureTaker PictureTaker { get; init; } = new FlatPictureTaker();

    /// <summary>A key opens the developers' tool. Never in a published game: the tool can wreck a world.</summary>
    public bool HasDevelopersTool { get; init; }

    /// <inheritdoc cref="World.IsPlaying"/>
    public bool IsPlaying { get; init; } = true;
}
