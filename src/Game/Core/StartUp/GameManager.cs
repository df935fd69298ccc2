namespace Quarn.Core;

/// <summary>The hub of the services that live as long as the game.</summary>
public sealed class GameManager
{
    const int LowEndBelowMegabytes = 3500;

    bool hasStartedUp;

    public static GameManager Instance => Game.State<GameManager>();

    /// <summary>Whoever has something lighter to offer on a weak device asks this.</summary>
    public static bool IsLowEndDevice => IsLowEnd(Game.Platform.Host);

    public IWorldSave WorldSave { get => field ??= OvraSerialization.Instance; set; }

    /// <summary>Asked before there is a game, because a window keeps the number that it was opened with.</summary>
    public static int AntiAliasingSamplesOn(IHost host) => IsLowEnd(host) ? 2 : 8;

    /// <summary>What must have happened before the first place is entered. Only the first call acts.</summary>
    public void StartUp()
    {
        if (hasStartedUp) return;

        hasStartedUp = true;
        new StartUpSteps(Game.Preferences, WorldSave, Game.Platform.Host).Run(PlaysetPlugin.WorldKey);
    }

    static bool IsLowEnd(IHost host) => host.SystemMemoryMegabytes < LowEndBelowMegabytes;
}
