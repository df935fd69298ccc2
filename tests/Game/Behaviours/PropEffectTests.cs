/*
 * Checks that particles and looping animations start and stop with what happens to a prop: filling
 * or emptying a container, tapping a clock, or moving through steps. Scenes come from
 * PropScene.With, and the tests trigger the change through component methods rather than touches.
 * Emitters are then examined for existence, position and playing state.
 */
namespace Quarn.Tests;

public sealed class PropEffectTests
{
    [Fact]
    public void A_container_sparkles_while_it_is_filled_and_puffs_once_at_what_leaves()
    {
        using var game = PropScene.With("""
            Apple: { is: "Red apple", at: [3, -5] }
            Box: { is: "Cardboard box", at: [0, -5], movable: false, children: { Body: { children: { Inside: { Container: {
              OnContainedParticles: Notes, MoveParticlesToObject: true, MoveParticlesTo: AttachedBottom
              OnRemoveParticles: Poof, UseOnRemoveParticles: EnabledOnce
            } } } } } }
            """);
        var (apple, inside) = (game.Get<Item>("Apple"), game.Get<Container>("Inside"));

        // The flag says whether this round's removal should puff; EnabledOnce allows it for the
        // first removal only.
        foreach (var puffs in (bool[])[true, false])
        {
            apple.AttachTo(inside.Node);
            game.WaitUntil("notes rise", () => ParticlesOn(inside) is { IsPlaying: true });
            // The notes must sit at the upper edge of the blocking area, even though the setting
            // is called AttachedBottom.
            Assert.Equal(inside.VisualBlockingArea!.WorldRect.Max.Y, ParticlesOn(inside)!.Node.Y, 0.001f);
            game.Step(Clock.StepsPerSecond);

            apple.Detach();
            game.Step(2);
            Assert.Equal((false, puffs), (ParticlesOn(inside) is not null, ParticlesOn(apple) is not null));
            // Waiting here keeps the first round's puff from being mistaken for one in the second;
            // in that round it is true at once.
            game.WaitUntil("the puff is gone", () => ParticlesOn(apple) is null);
        }

        // Looks at direct children only and gives null if none carries a particle system.
        static ParticleSystem? ParticlesOn(Component owner) =>
            owner.Node.Children.Select(child => child.Get<ParticleSystem>()).FirstOrDefault(found => found is not null);
    }

    [Theory]
    [InlineData("TapParticles: Burst")]
    [InlineData("")]
    public void Idle_particles_pause_for_a_reaction(string burst)
    {
        using var game = PropScene.With($$"""
            Clock: {
              is: "Cuckoo clock", EffectObject: { StatelessTappable: { PauseParticles: Idle, {{burst}} } }
              children: { Idle: { is: Notes }, Burst: { is: Notes, SVGParticleSystemComponent: { PlaysWhenTurnedOn: false } } }
            }
            """);
        var reaction = game.Get<EffectObject>("Clock").StatelessTappable;

        reaction.OnTap();
        game.Step(30);
        // With an empty burst there are no TapParticles, so the fallback lets that half pass. Idle
        // must have no living particles left, not merely have stopped emitting.
        Assert.Equal((false, true), (reaction.PauseParticles!.IsAlive(), reaction.TapParticles?.IsPlaying ?? true));

        game.WaitUntil("it idles again", () => reaction.PauseParticles.IsPlaying);
        Assert.Equal((false, false), (reaction.IsInTapMode, reaction.TapParticles?.IsPlaying ?? false));
    }

    [Fact]
    public void Each_step_runs_its_own_animation_and_particles_from_the_start()
    {
        using var game = PropScene.With("""
            Show: {
              is: "Animated prop", frames: "Playset/duck"
              EffectObject: {
                StepTappable: {
                  Enabled: true, Animator: Body, Animation: "Playset/duck", CurrentFrame: 1, StepParticles: [null, Notes, null]
                  StepAnimationLoops: [
                    {}, { Animator: Dancer, LoopingAnimation: "Playset/pinwheel" }
                    { Animator: Dancer, LoopingAnimation: "Playset/radio" }
                  ]
                }
              }
              children: {
                Dancer: { is: "Moving layer", frames: "Playset/cake" }
                Notes: { is: Notes, SVGParticleSystemComponent: { PlaysWhenTurnedOn: false } }
              }
            }
            """);
        var (show, dancer) = (game.Get<EffectObject>("Show").StepTappable, game.Get<MeshAnimator>("Dancer"));

        // CurrentFrame 1 makes step 1 the first, and taps lead on to 2 and round to 0. Each round
        // checks before tapping, so the first one covers the state set by loading.
        foreach (var step in (int[])[1, 2, 0])
        {
            game.Step(Clock.StepsPerSecond);
            // Step 0 has an empty loop entry, so its animation is null and the dancer must stand
            // still.
            Assert.Equal(show.StepAnimationLoops[step].LoopingAnimation, dancer.IsPlaying ? dancer.Animation : null);
            Assert.Equal(step == 1, show.StepParticles[1]!.IsPlaying);
            show.OnTap();
        }
    }
}
