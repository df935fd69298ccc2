/*
 * Checks how one tapped prop drives others through the wires that a scene's text declares. Each
 * test builds a scene with PropScene.With, acts on the owner of the wire by a robot's tap or
 * straight through its toggle, and then reads the targets, after some game time where the relay
 * needs it. The scenes are mostly raw strings with two dollar signs, so single braces belong to
 * the scene and double ones insert C# values.
 */
namespace Quarn.Tests;

public sealed class WiringTests
{
    const string Switch = "is: \"Light switch\"";
    const string Stepper = """
        is: "Animated prop", frames: "Playset/cake"
        EffectObject: { StepTappable: { Enabled: true, Animator: Body, Animation: "Playset/cake" } }
        """;

    // The target's state after the switch went on and then off, beginning with the target off, and with it on.
    [Theory]
    [InlineData("EffectObjects", "SetSameAsThis", "10 10")]
    [InlineData("EffectObjects", "SetOppositeAsThis", "01 01")]
    [InlineData("EffectObjects", "SetOppositeAsThisWhenThisStateOn", "00 00")]
    [InlineData("EffectObjects", "SetSameAsThisWhenThisStateOff", "00 10")]
    [InlineData("EffectObjects", "SetOppositeAsThisWhenThisStateOff", "01 11")]
    [InlineData("EffectObjects", "SetOppositeOfSelf", "10 01")]
    [InlineData("EffectObjects", "None", "00 11")]
    [InlineData("SceneLamps", "SetSameAsThis", "10 10")]
    [InlineData("SceneLamps", "SetOppositeAsThis", "00 11")]
    public void A_target_obeys_the_rule_of_its_wire(string list, string rule, string states)
    {
        using var game = PropScene.With($$"""
            A: { {{Switch}}, RemoteTapper: { {{list}}: [["/Lamp", {{rule}}]] } }
            Lamp: { is: "Wall lamp", at: [4, 0] }
            """);
        var lamp = Toggle(game, "Lamp");

        // The two taps of a pair turn the switch on and off again, so it is back where it began
        // before the other pair starts. With SetSameAsThisWhenThisStateOff a lamp that begins on
        // gives 10: the first tap leaves it alone and the second turns it off. With
        // SetOppositeAsThis a lamp in SceneLamps keeps its state, hence 00 11.
        Assert.Equal(states, $"{TapTwice(lampIsOn: false)} {TapTwice(lampIsOn: true)}");

        string TapTwice(bool lampIsOn)
        {
            lamp.SetOn(lampIsOn);
            return Tap() + Tap();
        }

        string Tap()
        {
            game.Robot.Play("tap \"A\"\nwait 0.1");
            return lamp.IsOn ? "1" : "0";
        }
    }

    [Theory]
    [InlineData("SetSameAsThis")]
    [InlineData("SetOppositeOfSelf")]
    public void Nodes_scenery_liquids_and_glowing_drawings_can_be_wired_too(string rule)
    {
        using var game = PropScene.With($$"""
            A: { {{Switch}}, RemoteTapper: {
              Objects: [["/Mark", {{rule}}]], SceneObjects: [["/Sign", {{rule}}]]
              LiquidSources: [["/Fountain", {{rule}}]], GlowInTheDarks: [["/Sticker", {{rule}}]]
            } }
            Mark: { active: false }
            Sign: {
              is: Prop, drawing: "Kit/window-cottage", at: [3, 0]
              EffectObject: null, SceneObject: { Tappable: { Enabled: true } }
            }
            Fountain: { is: "Frog fountain", at: [6, 0], LiquidSource: { IsTurnedOn: false } }
            Sticker: { is: Layer, drawing: "Playset/little-star", at: [8, 0], GlowInTheDark: { IsEnabled: false } }
            """);

        // All four targets must be off at the start: only then do both rules, copying the switch
        // and inverting the target, give on after the first tap and off after the second.
        foreach (var on in (bool[])[true, false])
        {
            game.Robot.Play("tap \"A\"\nwait 0.2");
            Assert.Equal((on, on, on, on), (
                game.Find("Mark").Active, Toggle(game, "Sign").IsOn, game.Get<LiquidSource>("Fountain").IsTurnedOn,
                game.Get<GlowInTheDark>("Sticker").IsEnabled));
        }
    }

    [Fact]
    public void A_bell_rings_up_cookies_and_switches_the_power_on_that_it_needs()
    {
        using var game = PropScene.With("""
            Bell: { is: Doorbell, RemoteTapper: {
              Type: OnStatelessTap, ObjectSpawnersToTrigger: "/Jar"
              TappablesRequiredToBeStateOn: "/Main", SetRequiredTappablesToTrue: true, AllowTapsCalledSilently: false
            } }
            Jar: { is: "Cookie jar", at: [4, -5], movable: false }
            Main: { is: "Light switch", at: [6, 0] }
            """);
        Assert.False(Toggle(game, "Main").IsOn);

        game.Robot.Play("tap \"Bell\"\nwait 1");

        Assert.True(Toggle(game, "Main").IsOn);
        // One ring may bring exactly one cookie, which is sought by its template because the test
        // gives it no name.
        Assert.Single(Item.AllItemsInScene, item => item.Node.Template?.Name == "Cookie");
    }

    [Theory]
    [InlineData("""RemoteTapper: { EffectObjects: [["/A", SetSameAsThis]] }""")]
    [InlineData("""switches: "/A" """)]
    public void Two_switches_wired_to_each_other_switch_once(string wireBack)
    {
        using var game = PropScene.With($$"""
            A: { {{Switch}}, RemoteTapper: { EffectObjects: [["/B", SetSameAsThis]] } }
            B: { {{Switch}}, at: [3, 0], {{wireBack}} }
            """);
        // An echo from A that switched B again within the second of waiting would raise this count
        // above 1.
        var switches = 0;
        Toggle(game, "B").OnSwitched += (_, _) => switches++;

        game.Robot.Play("tap \"A\"\nwait 1");

        Assert.Equal((1, true), (switches, Toggle(game, "B").IsOn));
    }

    [Theory]
    [InlineData("""RemoteTapper: { Type: OnStatelessTap, StatelessTappablesToTap: "/OTHER", RandomDelay: [0.6, 0.6] }""")]
    [InlineData("""RemoteStatelessTapper: { Target: "Test/OTHER", Delay: 0.6 }""")]
    public void Two_bells_that_answer_each_other_ring_once_each(string wire)
    {
        // OTHER becomes the name of the opposite bell, which closes the circle. Both kinds of wire
        // wait 0.6 seconds, the first because its range has equal ends.
        using var game = PropScene.With($$"""
            A: { is: Doorbell, {{wire.Replace("OTHER", "B")}} }
            B: { is: Doorbell, at: [3, 0], {{wire.Replace("OTHER", "A")}} }
            """);
        var rings = "";
        foreach (var name in "AB") game.Get<EffectObject>($"{name}").StatelessTappable.OnTapped += () => rings += name;
        // Putting A away and back must neither drop nor double its wire; either would change the
        // letters collected below.
        game.Find("A").Active = false;
        game.Find("A").Active = true;

        // Each tap is followed by 3 seconds, five times the delay, in which an endless exchange
        // would show. A rings and B answers, then B rings and A answers: ABBA.
        game.Robot.Play("tap \"A\"\nwait 3\ntap \"B\"\nwait 3");

        Assert.Equal("ABBA", rings);
    }

    [Fact]
    public void A_delay_may_be_given_in_either_order_and_only_the_last_state_arrives()
    {
        using var game = PropScene.With($$"""
            A: { {{Switch}}, RemoteTapper: { EffectObjects: [["/B", SetSameAsThis]], RandomDelay: [2, 1] } }
            B: { {{Switch}}, at: [3, 0] }
            """);
        List<float> arrivals = [];
        Toggle(game, "B").OnSwitched += (_, _) => arrivals.Add(Game.Time.Now);

        foreach (var on in (bool[])[true, false, true, false, true, false])
        {
            arrivals.Clear();
            var began = Game.Time.Now;
            // Both calls come before the game steps, so only the later state may reach B. B still
            // holds the opposite of it from the round before, so its arrival is a change that
            // OnSwitched reports.
            Toggle(game, "A").SetOn(!on);
            Toggle(game, "A").SetOn(on);
            game.Step(130);

            // The reversed range [2, 1] has to act as 1 to 2 seconds, and the extra 0.02 leaves
            // room for the step in which the delay runs out.
            Assert.InRange(Assert.Single(arrivals) - began, 1f, 2.02f);
            Assert.Equal(on, Toggle(game, "B").IsOn);
        }
    }

    [Fact]
    public void A_required_switch_holds_the_relay_back_and_locks_the_owner()
    {
        using var game = PropScene.With($$"""
            A: { {{Switch}}, RemoteTapper: { EffectObjects: [["/B", SetSameAsThis]], TappablesRequiredToBeStateOn: "/Main" } }
            B: { {{Switch}}, at: [3, 0] }
            Main: { {{Switch}}, at: [6, 0] }
            """);

        Toggle(game, "A").TurnOn();
        game.Step(10);
        Assert.Equal((false, true), (Toggle(game, "B").IsOn, game.Get<TouchInputParser>("A").TouchBusy));

        // Turning Main on releases what was held back: within one step B follows, without A being
        // touched again, and the lock on A goes.
        Toggle(game, "Main").TurnOn();
        game.Step();
        Assert.Equal((true, false), (Toggle(game, "B").IsOn, game.Get<TouchInputParser>("A").TouchBusy));
    }

    [Fact]
    public void A_latching_switch_is_locked_by_a_tap_but_not_by_a_load()
    {
        using var game = PropScene.With($$"""A: { {{Switch}}, starts: On, RemoteTapper: { CanTurnOffLocally: false } }""");
        var parser = game.Get<TouchInputParser>("A");
        Assert.False(parser.TouchBusy);

        // Without a lock three taps would take the switch from on to off, on and off again. It has
        // to end on, so one of them must be refused.
        game.Robot.Play("tap \"A\"\ntap \"A\"\ntap \"A\"");
        Assert.Equal((true, true), (Toggle(game, "A").IsOn, parser.TouchBusy));

        Toggle(game, "A").TurnOff(remotely: true);
        game.Step();
        Assert.False(parser.TouchBusy);
    }

    [Theory]
    [InlineData(Switch, "OnTap")]
    [InlineData("is: Doorbell", "OnStatelessTap")]
    [InlineData("is: Doorbell", "OnStepTap")]
    [InlineData(Stepper, "OnStepTap")]
    [InlineData("""is: Prop, drawing: "Playset/cake.0", EffectObject: null""", "OnStepTap")]
    public void One_tap_is_one_step_and_a_load_is_none(string owner, string type)
    {
        using var game = PropScene.With($$"""
            A: { {{owner}}, RemoteTapper: { Type: {{type}}, StepTappablesToTap: "/Cake", PlayEffectsIfAny: false } }
            Cake: { {{Stepper}}, at: [3, 0] }
            """);
        var stepper = game.Get<EffectObject>("Cake").StepTappable;
        // Loading must leave the cake at frame 0, also where its owner is a stepper too; the one
        // tap then adds exactly 1.
        Assert.Equal(0, stepper.CurrentFrame);

        game.Robot.Play("tap 0.5 0.48\nwait 0.2");

        Assert.Equal(1, stepper.CurrentFrame);
    }

    // The target's state as A goes on, B goes on, A goes off and B goes off.
    [Theory]
    [InlineData("""RemoteSwitchOr: { TapSwitches: ["/A", "/B"], TappableToTrigger: "." }""", "1110")]
    [InlineData("""RemoteSwitchOr: { TapSwitches: ["/A", "/B"], TappableToTrigger: ".", StateToCheckFor: Off }""", "1011")]
    [InlineData("""MultiTapReciever: { SOURCES }""", "1110")]
    [InlineData("""MultiTapReciever: { SOURCES, IsRequiringAllToBeOnToTurnOn: true }""", "0110")]
    [InlineData("""MultiTapReciever: { SOURCES, IsRequiringAllToBeOffToTurnOff: false }""", "1100")]
    public void Several_switches_work_one_target(string wire, string states)
    {
        using var game = PropScene.With($$"""
            A: { {{Switch}} }
            B: { {{Switch}}, at: [3, 0] }
            Door: { {{Switch}}, at: [6, 0], {{wire.Replace("SOURCES", """EffectObjects: ["/A", "/B"], TapTarget: "." """)}} }
            """);

        // Select is lazy, so each switch is turned and the door read before the next name is
        // taken, with no game step between. Where all must be on to turn on, A alone gives 0, A
        // and B give 1, B alone keeps 1 because turning off still needs both off, and neither
        // gives 0: 0110.
        Assert.Equal(states, string.Concat("ABAB".Select(name =>
        {
            Toggle(game, $"{name}").SwitchState();
            return Toggle(game, "Door").IsOn ? 1 : 0;
        })));
    }

    /// <summary>
    /// Asks for the interface because Sign has its EffectObject removed and carries its toggle in a
    /// SceneObject.
    /// </summary>
    static TappableObject Toggle(TestGame game, string name) => game.Get<ISwitchable>(name).Toggle;
}
