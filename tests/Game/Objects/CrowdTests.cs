using static Quarn.Tests.Household;

namespace Quarn.Tests;

/// <summary>Whoever comes to others hides none of them, and is seen too.</summary>
public sealed class CrowdTests
{
    [Theory]
    [InlineData("Dog", "Bruno", 10f)]
    [InlineData("Cat", "Mina", 13f)] // It lies on its cushion.
    [InlineData("Mina", "Bruno", 4f)]
    public void Nobody_vanishes_behind_another(string one, string newcomer, float x)
    {
        using var home = new Household(Person("Mina", 4f) + Person("Bruno", 7f), """
            Dog: { is: Beagle, at: [10, -4.8] }
            Cushion: { is: "Cat cushion", at: [13, -4.8] }
            Cat: { is: Cat, under: "/Cushion/Body/Top" }
            """);
        home.Do($"drag '{newcomer}' world {x} -5.1; expect everything rests");

        Assert.InRange(Drawn.ShareInView(Things.Find(one)), 0.35f, 1f);
        Assert.InRange(home[newcomer].Node.X, x - 1.5f, x + 1.5f);
    }

    [Fact]
    public void A_child_stays_between_an_adult_and_the_end_of_the_place_also_when_pressed()
    {
        using var home = new Household(Person("Bruno", 2.1f) + Person("Mina", 10f));
        home.Do("drag 'Mina' world 0.9 -5.1; expect everything rests; down 1 'Mina'; wait 0.6; up 1; wait 1");

        Assert.Equal(0.9f, home["Mina"].Node.X, 0.1f);
    }

    [Theory]
    [InlineData("Rink", -4.8f)]
    [InlineData("Pool", -4.8f)]
    [InlineData("Pool", -4.3f)]
    [InlineData("Paddling pool", -4.8f)]
    public void Nor_does_anybody_on_ice_or_in_water(string ground, float y)
    {
        using var home = new Household(
            Person("Mina", 10f, -4.6f) + Person("Bruno", 20f),
            $$"""Ground: { is: "{{ground}}", left: 4, right: 18 }""");
        home.Do($"down 1 'Bruno'; move 1 world 10 {y + 1.5f} 0.5; wait 1.5; up 1; expect everything rests");

        Assert.InRange(Drawn.ShareInView(home["Mina"].Node), 0.35f, 1f);
        Assert.InRange(Drawn.ShareInView(home["Bruno"].Node), 0.35f, 1f);
        Assert.InRange(home["Bruno"].Node.X, 8f, 12f);
    }

    [Theory]
    [InlineData("Pilar", 10.5f)]
    [InlineData("Imani", 10.7f)]
    public void Hair_hides_no_face(string newcomer, float x)
    {
        using var home = new Household(Person("Jun", 10f, -4.7f) + Person(newcomer, 20f));
        home.Do($"drag '{newcomer}' world {x} -5.1; expect everything rests");

        Assert.InRange(Drawn.ShareInView(home["Jun"].FaceAnimator.Node), 0.35f, 1f);
        Assert.InRange(home[newcomer].Node.X, x - 1.5f, x + 1.5f);
    }

    [Fact]
    public void A_baby_in_somebodys_arms_stays_in_view()
    {
        using var home = new Household(
            Person("Rosa", 5f) + Person("Bruno", 12f, -5.3f) + Person("Pip", 17f));
        home.Do("drag 'Pip' 'Rosa/LeftHand'; drag 'Rosa' world 11 -4.4; expect everything rests");

        Assert.InRange(Drawn.ShareInView(home["Pip"].FaceAnimator.Node), 0.35f, 1f);
    }

    [Fact]
    public void Who_finds_a_stage_full_stands_before_it()
    {
        using var home = new Household(
            Person("Mina", 10f, -2.9f) + Person("Bruno", 20f),
            "Boards: { is: Floor, left: 9, right: 11, front: -3, back: -2.5 }");
        home.Do("drag 'Bruno' world 10 -2.7; expect everything rests");

        Assert.InRange(Drawn.ShareInView(home["Mina"].FaceAnimator.Node), 0.35f, 1f);
        Assert.InRange(Drawn.ShareInView(home["Bruno"].FaceAnimator.Node), 0.35f, 1f);
        Assert.InRange(home["Bruno"].Node.Y, -6f, -3.5f);
    }

    [Theory]
    [InlineData("Bath")]
    [InlineData("Loft/Pink bed")]
    public void Furniture_hides_nobody_in_a_bath_or_a_loft(string place)
    {
        using var home = new Household(Person("Mina", 3f), """
            Bath: { is: Bath, at: [8, -4.3] }
            Loft: { is: Loft, at: [15, -4.3] }
            "Pink bed": { is: "Pink bed", under: "/Loft/Body/Top" }
            Armchair: { is: Armchair, at: [19, -5] }
            """);
        home.Do($"drag 'Mina' '{place}'; expect 'Mina' on '{place}'; wait 1");
        var face = home["Mina"].FaceAnimator.Node;
        home.Do(FormattableString.Invariant($"drag 'Armchair' world {face.X} {face.Y - 0.5f}; expect everything rests"));

        Assert.InRange(Drawn.ShareInView(face), 0.35f, 1f);
    }

    [Theory]
    [InlineData("MallRoof", 33.8f, "shelf take 'Mina' 'Booth/Right seat'; shelf close; wait 1", "wait 1")]
    [InlineData("Forest", 10.2f, "wait 1", "wait 1; drag 'Bramble' world 10.2 -1")]
    public void A_dog_on_a_bench_is_seen_among_those_who_sit_or_come_there(string place, float x, string before, string after)
    {
        using var game = new TestGame();
        Do($"goto '{place}'; {before}");
        var dog = Game.Content.Template("Corgi").SpawnUnique(new Vector2(x, -2f)).Need<Item>();
        dog.BoxCastDown();
        Do($"{after}; expect everything rests");

        Assert.InRange(Drawn.ShareInView(dog.Node), 0.35f, 1f);
        void Do(string script) => game.Robot.Play(script.Replace("; ", "\n").Replace('\'', '"'));
    }

    [Theory]
    [InlineData(37f)]
    [InlineData(37.4f)]
    public void Two_swimmers_are_seen_where_the_shore_slopes(float x)
    {
        using var game = new TestGame();
        game.Robot.Play(FormattableString.Invariant($"""
            goto "Harbour"
            drag "Keanu" world {x} -4.6
            wait 1.5
            drag "Baptiste" world {x} -4.6
            expect everything rests
            """));

        foreach (var name in new[] { "Keanu", "Baptiste" })
            Assert.InRange(Drawn.ShareInView(Things.Find(name).Need<Character>().FaceAnimator.Node), 0.5f, 1f);
    }

    [Fact]
    public void A_press_alone_moves_nobody_aside()
    {
        using var home = new Household(Person("Bruno", 10f, -5.2f), "Dog: { is: Beagle, at: [10, -4.8] }");

        home.Do("down 1 'Bruno'; wait 0.6; up 1; wait 1; expect 'Bruno' at 10 -5.2");
    }

    [Fact]
    public void Who_is_pressed_on_a_turning_wheel_stays_in_the_basket()
    {
        using var game = new TestGame();
        game.Robot.Play("""
            goto "Fairground"
            tap "Wheel desk/Play"
            wait 1
            down 1 "Jomo"
            wait 1
            up 1
            wait 1.5
            """);

        var rider = Things.Find("Jomo").Need<Character>();
        Assert.Equal(rider.Holder!.Node.X, rider.Node.X, 0.3f);
    }
}
