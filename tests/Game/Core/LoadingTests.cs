/*
 * Checks travel between places: the order of saving, loading, sound and touches, and what happens
 * when any of it is slow, interrupted or fails. Travel sets up the game and keeps in Asked the
 * list of loads and saves requested, which most tests compare in order. A test usually enters a
 * place, triggers a way out, and lets Arrive run the game until the journey is over.
 */
namespace Quarn.Tests;

public sealed class LoadingTests
{
    [Fact]
    public void Touches_and_sound_go_at_once_and_come_back_halfway_with_the_new_place()
    {
        using var travel = new Travel();
        travel.Enter("Park");
        var told = new List<string>();
        var loading = LoadingManager.Instance;
        // Subscribed after the park was entered, so the list holds the trip to the shop alone.
        loading.BeginSceneLoad += args => Note("begin", args);
        loading.InitiallyLoadedScene += args => Note("initially", args);
        loading.CompletelyLoadedScene += args => Note("completely", args);
        var oldToy = travel.Game.Find("Toy");

        SceneExit.LeaveFor("Shop");
        Assert.True(TouchParserManager.Instance.BlockAllInputs);
        travel.Game.WaitUntil("touches count", () => !TouchParserManager.Instance.BlockAllInputs);
        Assert.True(LoadingManager.IsLoadingScreenVisible && LoadingManager.LockGuiInteractions);
        // Touches return while the loading screen still shows and the interface is still locked,
        // at the moment the sound is halfway back.
        Assert.Equal(0.5f, Game.World.Listener.Volume, 0.03f);

        travel.Arrive();
        Assert.Equal(["begin Shop: save Park, 0", "initially Shop: load Shop, 0", "completely Shop: load Shop, 1"], told);
        Assert.Equal("Park", LoadingManager.PreviousSceneName);
        Assert.False(oldToy.Exists() || LoadingManager.IsLoadingScreenVisible);

        // Each note adds the latest request and the volume at that moment, which proves that the
        // park was saved before the load began and that the sound stayed at 0 until the very end.
        void Note(string moment, LoadArgs args) =>
            told.Add($"{moment} {args.SceneName}: {travel.Asked[^1]}, {Game.World.Listener.Volume}");
    }

    [Fact]
    public void A_place_settles_in_silence_until_touches_count_however_long_that_takes()
    {
        using var travel = new Travel();
        travel.Enter("Park");
        LoadingManager.Transition(LoadSlowly());
        // Checked at every step of the transition, so a single step with a wrong state fails.
        while (!LoadingManager.PlaceTakesTouches)
        {
            Assert.Equal(Game.Scenes.Active.Title == "Shop" && TouchParserManager.Instance.BlockAllInputs, Place.IsSettling);
            // A sound is tried in each step and must leave nothing playing exactly while the place
            // settles. The toy is looked up anew because the one from the park goes away with it.
            AudioHelper.PlayEventSound(travel.Game.Find("Toy"), SoundEvents.DropDown, AudioTypeEnum.Hard);
            Assert.Equal(Place.IsSettling, AudioManager.AllActiveParams.Count == 0);
            travel.Game.Step();
        }

        static IEnumerator<Wait> LoadSlowly()
        {
            LoadingManager.Load("Shop");
            // Keeps the transition open long after the shop is there, so settling cannot simply
            // end after a fixed time.
            yield return Wait.Seconds(4f);
        }
    }

    /// <summary>
    /// With nothing to wait for, the save comes after 0.85 seconds. A routine of 2 seconds runs
    /// alongside that time and delays the save only to 2. One of 60 seconds is stopped after 0.85 +
    /// 3 = 3.85.
    /// </summary>
    [Theory]
    [InlineData(0f, 0.85f, true)]
    [InlineData(2f, 2f, true)]
    [InlineData(60f, 3.85f, false)]
    public void Leaving_waits_for_routines_but_no_longer_than_three_seconds(float seconds, float savedAfter, bool ends)
    {
        using var travel = new Travel();
        travel.Enter("Park");
        var routine = travel.Game.Get<ComponentContainer>("Toy").StartCountedRoutine(Rest());
        var began = Game.Time.Now;
        SceneExit.LeaveFor("Shop");
        travel.Game.WaitUntil("the park is saved", () => travel.Asked.Contains("save Park"));
        Assert.Equal(savedAfter, Game.Time.Now - began, 0.06f);
        Assert.Equal(ends ? RoutineState.Finished : RoutineState.Stopped, routine.State);

        IEnumerator<Wait> Rest()
        {
            yield return Wait.Seconds(seconds);
        }
    }

    [Fact]
    public void Every_way_out_lets_go_and_saves_once()
    {
        using var travel = new Travel();
        travel.Enter("Park");
        // Written into the same list as the saves, so the order shows that the held toy is
        // released before the park is saved.
        travel.Game.Get<TouchInputParser>("Toy").OnForceRelease += (_, _) => travel.Asked.Add("let go");
        Game.World.Input.FingerDown(1, new(960f, 540f));
        travel.Tap(1900f, 1060f);
        // Impatient presses during the journey must neither save again nor change where it leads.
        for (var i = 0; i < 45; i++) travel.PressEscape();
        Assert.Equal("Shop", travel.Arrive());

        travel.Tap(1410f, 540f);
        Assert.Equal("Park", travel.Arrive());

        travel.Tap(92f, 988f);
        var home = travel.Arrive();
        travel.Enter("Park");
        travel.PressEscape();
        Assert.Equal(home, travel.Arrive());
        // The journeys home add a save but no load, so the second entry into the park follows
        // directly on its save.
        Assert.Equal(
            ["load Park", "let go", "save Park", "load Shop", "save Shop", "load Park", "save Park", "load Park", "save Park"],
            travel.Asked);
    }

    [Fact]
    public void Minimising_a_long_absence_and_closing_save_but_a_glance_away_does_not()
    {
        // Not a using declaration: closing must save too, and that can only be checked after the
        // block has disposed the game.
        var travel = new Travel();
        using (travel)
        {
            travel.Enter("Park");
            var app = Game.World.App;
            app.SetPaused(true);
            app.SetPaused(false);
            app.SetFocused(false);
            // 29 seconds without focus save nothing; the 2 seconds after them pass the limit and
            // save once, and coming back adds nothing.
            travel.Game.Step(29 * Clock.StepsPerSecond);
            Assert.Equal(["load Park", "pause Park"], travel.Asked);
            travel.Game.Step(2 * Clock.StepsPerSecond);
            app.SetFocused(true);
        }
        Assert.Equal(["load Park", "pause Park", "pause Park", "pause Park"], travel.Asked);
    }

    [Fact]
    public void The_newest_transition_wins()
    {
        using var travel = new Travel();
        SceneExit.EnterAsFromMap("Park");
        // Half a second in, the park has not been asked for yet, so the newer goal replaces it and
        // the park is never loaded.
        travel.Game.Step(30);
        travel.Enter("Shop");
        Assert.Equal(["load Shop"], travel.Asked);
    }

    [Theory]
    [InlineData("Shop")]
    [InlineData("Shopping centre")]
    public void A_place_that_is_broken_or_missing_leads_to_the_map_or_the_start_screen(string title)
    {
        // The scene text breaks off in the middle of a list, so the shop exists but cannot be
        // read. The other title matches no place at all. Both must end in the map, or in the start
        // screen if there is no map, with an error that names the title.
        using var travel = new Travel(("scenes/Shop.quarn", "Thing: { at: ["));
        SceneExit.LeaveFor(title);
        travel.Arrive();
        Assert.Equal((PlaysetPlugin.Map ?? PlaysetPlugin.StartScene)!.Title, PlaysetPlugin.CurrentSceneName);
        Assert.Contains(travel.Game.TakeErrors(), error => error.Contains($"\"{title}\""));
    }

    /// <summary>
    /// A place that could not be saved must not be left, or the changes in it would be lost. Once
    /// saving works again, the same key leads out.
    /// </summary>
    [Fact]
    public void A_failed_save_leaves_the_child_where_all_still_stands()
    {
        using var travel = new Travel();
        travel.Enter("Park");
        travel.SavingFails = true;
        travel.PressEscape();
        Assert.Equal("Park", travel.Arrive());
        Assert.Contains("The disk is full", Assert.Single(travel.Game.TakeErrors()));

        travel.SavingFails = false;
        travel.PressEscape();
        Assert.NotEqual("Park", travel.Arrive());
    }

    [Fact]
    public void What_is_missing_is_named_once()
    {
        using var travel = new Travel();
        // An unknown title is refused at the call itself, before any journey starts.
        Assert.Contains("Unbuilt", Assert.Throws<ArgumentException>(() => SceneExit.EnterAsFromMap("Unbuilt")).Message);

        travel.Enter("Park");
        Assert.NotNull(ResourcePackageGeneral.Instance?.Sfx_Poof);
        // Both sides of ?? are evaluated because the first is null, so the package is asked for
        // twice and must be reported once.
        Assert.Null(ResourcePackageShop.Instance ?? ResourcePackageShop.Instance);
        Assert.Contains("ResourcePackageShop", Assert.Single(travel.Game.TakeErrors()));
    }
}
