using System.Diagnostics;
using Quarn.Core;
using Quarn.Places;
using Quarn.Qa;

namespace Quarn.Desktop;

/// <summary>A person plays until the window is closed. In a checkout F5 shows changed content, F6 swaps day and night.</summary>
static class PersonRun
{
    /// <summary>False when the game had to end because of a fault. The world is saved even then.</summary>
    public static bool Play(Platform platform, GameWindow window, string? place)
    {
        ContentPack? earlier = null;
        var sinceF5 = new Stopwatch();
        var savingWarning = new SavingWarning();
        while (true)
        {
            using (var game = new Game(platform with { StartTime = DateTimeOffset.Now, SoundDevice = new SdlSoundDevice() }))
            using (new LostDisplayWatch(game.Dispose))
            {
                if (earlier is not null) MovedInContent.BeginAnew(earlier);
                if (place is null) game.Launch();
                else if (PlaysetPlugin.CurrentApp.FindScene(place) is not null) EnterAtOnce(place);
                else throw new UsageException($"The catalogue has no place \"{place}\".");

                if (!TryRun(new(window, game), HasEnded)) return false;
                if (Game.World.App.WantsToQuit) return true;

                // A second F5 may come before the place is back.
                if (Game.Scenes.Active.Title != SceneLoader.EmptyTitle) place = PlaysetPlugin.CurrentScene?.Title;
            }
            earlier = platform.Content;
            platform = platform with { Content = Installation.OpenContent(), WindowSize = window.Size };
        }

        bool HasEnded()
        {
            savingWarning.ShowWhenNothingIsSaved();
            return Installation.IsCheckout && HasNewContent();
        }

        bool HasNewContent()
        {
            if (sinceF5.IsRunning && Game.Scenes.Active.Title != SceneLoader.EmptyTitle)
            {
                Console.WriteLine($"Back {sinceF5.Elapsed.TotalSeconds:0.00} s after F5.");
                sinceF5.Reset();
            }
            if (Game.World.Input.WentDown(Key.F6)) Sun.SetIsDay(!Sun.IsDay);
            if (!Game.World.Input.WentDown(Key.F5)) return false;

            sinceF5.Restart();
            if (Installation.TryRebuildContent(out var mistakes)) return true;

            sinceF5.Reset();
            BuildFailureNotice.Show(mistakes);
            return false;
        }
    }

    static void EnterAtOnce(string place)
    {
        GameManager.Instance.StartUp();
        LoadingManager.CloseOverlayAtOnce();
        SceneExit.EnterAsFromMap(place);
    }

    // Catches every exception, because an unhandled one would end the process without the save made on quitting.
    static bool TryRun(PlayLoop loop, Func<bool> hasEnded)
    {
        try
        {
            loop.Run(hasEnded);
            return true;
        }
        catch (Exception error)
        {
            Log.Exception(error, "The game cannot go on");
            Game.Preferences.Set(StartUpSteps.CrashKey, error.ToString());
            return false;
        }
    }
}
