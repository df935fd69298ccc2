/*
 * Enters each place after its switches, people or things have been changed, and checks that
 * loading it shows no more than what was left. Enter does the watching: for a second of game time
 * after a load it fails on any sound, burst or expression that the filters below count as caused
 * by loading. The switch test also compares text snapshots from States, taken after Flip has let
 * the animations run out. The other two tests assert nothing themselves and rely on the checks
 * inside Enter.
 */
namespace Quarn.Tests;

/// <summary>Every place, however its switches were left, is found just so, and in silence.</summary>
public sealed class QuietEntryTests
{
    public static TheoryData<string> Places => [.. Titles.OfPlacesAndTryingRooms(TestGame.Shipped)];

    /// <summary>
    /// Searched anew at each use, because every Enter replaces the active scene and objects kept
    /// from the old one would be stale.
    /// </summary>
    static List<ISwitchable> Switches =>
        [.. Game.Scenes.Active.Roots.SelectMany(root => root.GetAllInChildren<ISwitchable>(includeInactive: true))];

    [Theory]
    [MemberData(nameof(Places))]
    public void Entering_changes_no_state_and_plays_no_switch_sound(string place)
    {
        using var game = new TestGame();
        Enter(game, place);

        Flip(game, Switches);
        var left = States();
        // The second visit catches a state that survives one load but is changed by the save and
        // load after it.
        for (var visit = 0; visit < 2; visit++) ExpectAsLeft();

        // The child may also set the end of a wire against its switch.
        Flip(game, Switches.FindAll(thing => thing.Node.Get<RemoteTapper>() is null));
        // The local function captures this variable, so the next check compares with the new
        // snapshot.
        left = States();
        ExpectAsLeft();

        void ExpectAsLeft()
        {
            Enter(game, place);
            // Compared as sets, so order does not matter: a switch that went from on to off yields
            // a line that the snapshot lacks.
            Assert.Empty(States().Except(left));
        }
    }

    /// <summary>People sit, lie and bathe, wear and hold things, and boxes, hooks and hobs are full.</summary>
    [Theory]
    [MemberData(nameof(Places))]
    public void Whatever_was_put_somewhere_is_found_there_without_sounds_particles_or_reactions(string place)
    {
        using var game = new TestGame();
        Enter(game, place);
        game.Robot.TryDrops(150);
        // Two seconds of game time pass before the place is left, so that what was dropped can
        // settle.
        game.Step(2 * Clock.StepsPerSecond);
        Enter(game, place);
    }

    [Fact]
    public void Whoever_was_left_with_a_guitar_does_not_begin_the_tune_again()
    {
        using var game = new TestGame();
        game.Robot.Play("""
            goto "Home"
            drag "Guitar" "Rosa" 2
            expect "Guitar" held by "Rosa"
            wait 6
            """);
        Enter(game, "Home");
    }

    static void Enter(TestGame game, string place)
    {
        game.Step();
        var old = Game.Scenes.Active;
        SceneExit.EnterAsFromMap(place);
        // The title alone would match at once when a place is entered from itself, so the scene
        // object must have changed too.
        game.WaitUntil("the place is loaded", () => Game.Scenes.Active != old && Game.Scenes.Active.Title == place);
        // Checks before each step, so the first frame after loading is covered as well.
        for (var step = 0; step < Clock.StepsPerSecond; step++)
        {
            Assert.Empty(AudioManager.AllActiveParams.Where(IsCausedByLoading).Select(sound => $"{sound.Clip} {sound.Emitter}"));
            Assert.Empty(Game.Scenes.FindAll<ParticleSystem>().Where(IsBurst).Select(burst => burst.Node.Path));
            Assert.Empty(Character.AllInScene.Where(IsReacting)
                .Select(person => $"{person.Node.Path} {person.FaceAnimator.Expression}"));
            game.Step();
        }
        // Callers go on to flip switches or drop things, which needs a place that already takes
        // touches.
        game.WaitUntil("the place takes touches", () => LoadingManager.PlaceTakesTouches);
    }

    // Films, running lifts, riders of a running ride, pendulums and drips sound by themselves.
    static bool IsCausedByLoading(AudioParams sound) =>
        !sound.Parameters.Loop && sound.Emitter is { } node
        && node.GetInParents<ComponentContainer>() is not (null or TvAnimation)
        && node.GetInParents<SkiLift>() is null && node.Get<PingPongRotator>() is null && node.Get<ParticleEmitEvent>() is null
        && node.Get<TVGlowSimulator>() is null && node.Get<AmusementRideCar>() is null;

    static bool IsBurst(ParticleSystem particles) =>
        particles is { Emission.Loops: false, IsPlaying: true } && particles.Node.Get<ParticleEmitEvent>() is null;

    /// <summary>
    /// A blink or the face's own default expression is no reaction, and a person without a face
    /// animator does not count.
    /// </summary>
    static bool IsReacting(Character person) =>
        person.FaceAnimator is { Expression: not FaceExpressionEnum.Blink and var shown } face
        && shown != face.DefaultExpression;

    static void Flip(TestGame game, List<ISwitchable> things)
    {
        // The filter runs lazily, so each thing is judged just before its turn, after the earlier
        // ones have been switched.
        foreach (var thing in things.Where(IsSwitchedByTaps)) thing.Toggle.SwitchState();
        game.Step(4 * Clock.StepsPerSecond);
    }

    // A washing machine stops for every save, and the slime machine finishes its show on entering.
    static bool IsSwitchedByTaps(ISwitchable thing) =>
        thing is { Toggle.Enabled: true } and not EffectObject { StepTappable.Enabled: true } and not WashingMachine
        && thing.Node.GetInParents<HauntedHouseSlimeMachine>()?.StartButton != thing
        && thing.Node.Get<TouchInputParser>() is { IsLive: true, TouchBusy: false };

    // Not by its path, which changes while it rides a lift.
    static string NameOf(Node node) =>
        $"{Things.OwnerOf(node).AuthoredName}/{node.AuthoredName} {node.Get<ComponentContainer>()?.Id}";

    // A pinwheel halts on any frame.
    static Drawing? RestingFrame(ISwitchable thing) =>
        thing.Toggle is { PauseAndResumeLoopingAnim: false, Animator: { IsPlaying: false, Node.ActiveInTree: true } animator }
            ? animator.SvgMeshInterface.Drawing
            : null;

    /// <summary>
    /// Gives one line for each switch and liquid source. A missing frame or drawing prints as
    /// nothing, so an animation that is still playing adds no drawing that could differ between
    /// visits.
    /// </summary>
    static string[] States() =>
    [
        .. Switches.Select(thing => $"{NameOf(thing.Node)} {thing.Toggle.IsOn} "
            + $"{(thing as EffectObject)?.StepTappable.CurrentFrame} {RestingFrame(thing)}"),
        .. Game.Scenes.FindAll<LiquidSource>().Select(source => $"{source.Node.Path} {source.IsTurnedOn}"),
    ];
}
