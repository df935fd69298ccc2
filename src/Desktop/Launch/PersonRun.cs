using Quarn.Core;
using Quarn.Places;

namespace Quarn.Desktop;

/// <summary>A person plays, until the window is closed. In a checkout F5 shows changed content and F6 turns day to night.</summary>
static class PersonRun
{
    public static void Play(Platform platform, GameWindow window, string? place)
    {
        while (true)
        {
            using (var game = new Game(platform with { StartTime = DateTimeOffset.Now, SoundDevice = new SdlSoundDevice() }))
            {
                if (place is null) game.Launch();
                else if (PlaysetPlugin.CurrentApp.FindScene(place) is not null) SceneExit.EnterAsFromMap(place);
                else throw new UsageException($"The catalogue has no place \"{place}\".");

                new PlayLoop(window, game).Run(Installation.IsCheckout ? HasNewContent : null);
                if (Game.World.App.WantsToQuit) return;

                place = PlaysetPlugin.CurrentScene?.Title;
            }
            platform = platform with { Content = Installation.OpenContent(), WindowSize = window.Size };
        }
    }

    static bool HasNewContent()
    {
        if (Game.World.Input.WentDown(Key.F6)) Sun.SetDay(!Sun.IsDay);
        return Game.World.Input.WentDown(Key.F5) && Installation.TryRebuildContent();
    }
}
