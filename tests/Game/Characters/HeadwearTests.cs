using static Quarn.Characters.BodyPart;
using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class HeadwearTests
{
    static (bool Hair, bool Ears) Seen(Character character) =>
        (character.PartHelper.Rig[HairFront]!.SvgMeshInterface.On, character.PartHelper.Rig[Ears]!.SvgMeshInterface.On);

    static bool HasPopped() =>
        AudioManager.AllActiveParams.Any(sound => sound.Clip == ResourcePackageGeneral.Instance!.Sfx_PartyPopper);

    [Theory]
    [InlineData("Mina", "Star shades", true, true)]
    [InlineData("Mina", "Fox mask", true, false)]
    [InlineData("Mina", "Swimming cap", false, true)]
    [InlineData("Mina", "Lion head", false, false)]
    [InlineData("Yuki", "Star shades", true, false)] // Her bob covers her ears,
    [InlineData("Yuki", "Swimming cap", false, true)] // but not while it is tucked away.
    public void A_mask_hides_what_it_says_and_leaves_the_head_as_it_was(string name, string mask, bool hair, bool ears)
    {
        using var home = new Household(Person(name, 10f), $$"""Mask: { is: "{{mask}}", at: [4, -5.5] }""");
        var bare = Seen(home[name]);
        foreach (var script in (string[])[$"drag 'Mask' '{name}/MaskSpot'; wait 0.5", "restart; goto 'House'"])
        {
            home.Do(script);
            Assert.Equal((hair, ears), Seen(home[name]));
        }

        home.Do("drag 'Mask' world 4 -5.5");
        Assert.Equal(bare, Seen(home[name]));
    }

    [Theory]
    [InlineData("Cap", "HatSpot", "attach-hat")]
    [InlineData("Hero mask", "MaskSpot", "attach-mask")]
    [InlineData("Star shades", "MaskSpot", "attach-glasses")]
    public void Whatever_is_put_on_is_heard_but_not_what_somebody_comes_in(string thing, string spot, string sound)
    {
        using var home = new Household(Person("Mina", 10f), $$"""Thing: { is: "{{thing}}", at: [4, -5.5] }""");
        bool IsHeard() => AudioManager.AllActiveParams.Any(playing => playing.Clip!.Name.EndsWith(sound));

        home.Do($"drag 'Thing' 'Mina/{spot}'");
        Assert.True(IsHeard());
        home.Do("wait 2; restart; goto 'House'");
        Assert.False(IsHeard());
    }

    [Fact]
    public void Hair_comes_back_and_the_hat_down_only_when_nothing_hides_it_any_more()
    {
        using var home = new Household(Person("Mina", 10f), """
            Cap: { is: "Swimming cap", at: [3, -5.5] }
            Robot: { is: "Robot head", at: [6, -5.5] }
            Hood: { is: "Frog hood", at: [16, -5.5] }
            """);
        var mina = home["Mina"];
        float HatAboveMask() => mina.HatSpot.Node.LocalY - mina.MaskSpot.Node.LocalY;
        var usual = HatAboveMask();

        home.Do("drag 'Cap' 'Mina/MaskSpot'; drag 'Robot' 'Mina/MaskSpot'; wait 0.5; drag 'Robot' world 6 -5.5");
        Assert.False(Seen(mina).Hair);
        Assert.Equal(1.2f, HatAboveMask(), 0.001f);

        home.Do("drag 'Hood' 'Mina/HatSpot'; wait 0.5; drag 'Hood' world 16 -5.5");
        Assert.False(Seen(mina).Hair);

        home.Do("drag 'Cap' world 3 -5.5");
        Assert.Equal((true, usual), (Seen(mina).Hair, HatAboveMask()));
        home.Do("drag 'Hood' 'Mina/HatSpot'; wait 0.5");
        Assert.False(Seen(mina).Hair);
    }

    [Theory]
    [InlineData("Pip", "Chair")]
    [InlineData("Samira", "Bed")]
    public void A_hat_sits_on_the_crown_of_somebody_mirrored_or_asleep(string name, string furniture)
    {
        using var home = new Household(Person(name, 10f), """
            Cap: { is: Cap, at: [7, -5.5] }
            Crown: { is: Crown, at: [13, -5.5] }
            Chair: { is: "Red chair", at: [3, -4.3], scale: [-1, 1] }
            Bed: { is: "Big bed", at: [17, -4.3], scale: [-1, 1] }
            """);
        home.Do($"drag 'Cap' '{name}/HatSpot'; drag 'Crown' '{name}/HatSpot'; drag '{name}' '{furniture}'");
        foreach (var script in (string[])["wait 1", "restart; goto 'House'"])
        {
            home.Do(script);
            var (cap, spot) = (Thing("Cap"), home[name].HatSpot);
            Assert.Equal([cap], spot.Worn);
            Assert.Equal(0f, Vector2.Distance(cap.Attachable.HatPivotTransform!.Position2D, spot.Node.Position2D), 0.01f);
            Assert.Equal(0f, Vector2.Distance(cap.Node.VectorToWorld(Vector2.One), spot.Node.VectorToWorld(Vector2.One)), 0.01f);
        }
    }

    [Fact]
    public void A_horse_takes_one_saddle_and_one_bridle_with_a_popper_but_not_while_the_place_opens()
    {
        using var home = new Household(Person("Mina", 3f), """
            Horse: { is: Horse, at: [10, -4.5] }
            Old: { is: "Red saddle", under: "/Horse/Body/Figure/Back/SaddleSpot" }
            New: { is: "Blue saddle", at: [14, -5.5] }
            Bridle: { is: "Red bridle", at: [16, -5.5] }
            Shades: { is: "Star shades", at: [18, -5.5] }
            """);
        Assert.False(HasPopped());
        Assert.Equal(1, Thing("Old").Attachable.StrapAnimator!.CurrentFrame);

        home.Do("drag 'Shades' 'Horse/BridleSpot'; drag 'Bridle' 'Mina/MaskSpot'; wait 1");
        Assert.Empty(Things.Find("Horse/BridleSpot").Need<MaskSpot>().Worn);
        Assert.Empty(home["Mina"].MaskSpot.Worn);

        home.Do("down 1 'New'; move 1 'Horse/SaddleSpot' 0.3; up 1; wait 0.1");
        Assert.True(HasPopped());
        home.Do("expect 'Old' on 'Floor'");
        Assert.Equal(0, Thing("Old").Attachable.StrapAnimator!.CurrentFrame);
    }
}
