/*
 * Plays whole journeys between two places: somebody at home is given something to carry, wear,
 * suffer from or sit on, is shown on or taken from the shelf in the park, and is looked up again,
 * often after a restart. Each test builds its own Household and drives it with script lines
 * through Do, whose expect steps already check things on the way. Describe turns a person and all
 * they carry into sorted text, so that the states before and after a journey can be compared as a
 * whole.
 */
using System.Text.Json.Nodes;
using static Quarn.Tests.Household;

namespace Quarn.Tests;

/// <summary>Whatever somebody carries or suffers from arrives with them.</summary>
public sealed class ShelfTravelTests
{
    /// <summary>
    /// The templates become things named A, B and C in their order, which is how the play refers to
    /// them. The last argument must be with Ada before she leaves; it is Ada herself where the
    /// sickness or the dye is what travels.
    /// </summary>
    [Theory]
    [InlineData("Juice", "drag 'A' 'Ada'", "A")]
    [InlineData("Bread, Lettuce, 'Blue plate'",
        "drag 'A' 'C'; wait 1; drag 'B' 'A'; drag 'Stack of slices' 'Ada'", "Lettuce slice")]
    [InlineData("Teddy, 'Dotty present'", "drag 'B' 'Ada'", "Surprise")]
    [InlineData("Hamster, 'Shopping bag'", "drag 'A' 'B'; drag 'B' 'Ada'", "A")]
    [InlineData("Crown, Beagle", "drag 'A' 'B/HatSpot'; drag 'B' 'Ada'", "A")]
    [InlineData("Parrot", "drag 'A' 'Ada/HatSpot'", "A")]
    [InlineData("'Spotty apple'", "drag 'A' 'Ada/MouthMiddle'; expect 'Ada' state IsSick true", "Ada")]
    [InlineData("'Sea hair dye'",
        "down 1 'A'; move 1 'Ada/HairSpot'; wait 3; move 1 world 4 -5; up 1; expect 'Ada' not state DyeType None", "Ada")]
    [InlineData("Juice, Pip", "drag 'A' 'B'; drag 'B' 'Ada'", "A")] // This baby is an extra, which is filed with its place.
    public void It_arrives_once_and_as_it_was(string templates, string play, string carried)
    {
        // "Crown, Beagle" becomes A at [2, -5] and B at [4, -5]. Single quotes in the data stand
        // for the double quotes that names with a space need.
        var house = string.Concat(templates.Replace('\'', '"').Split(", ")
            .Select((template, i) => $"{(char)('A' + i)}: {{ is: {template}, at: [{2 + 2 * i}, -5] }}\n"));
        if (carried == "Surprise") house += """Surprise: { is: "Red ball", under: "/B", active: false }""";
        using var home = new Household(Person("Ada", 10f, look: "Bruno"), house);
        home.Do($"{play}; wait 3");
        // Without this check a play that failed to hand the thing over would compare an
        // empty-handed Ada with herself.
        Assert.True(Things.Find(carried).IsWithin(home["Ada"].Node));
        var before = Describe("Ada");

        home.Do("goto 'Park'; shelf take 'Ada' world 8 -5; shelf close; wait 2");
        Assert.Equal(before, Describe("Ada"));
        // The first trip went without a restart; from here on her belongings must also survive two
        // of them.
        home.Do("shelf put 'Ada'; restart; goto 'House'; expect 'Ada' missing");
        home.Do($"expect '{carried}' missing; shelf take 'Ada' world 15 -5; shelf close; restart; goto 'House'; wait 2");
        Assert.Equal(before, Describe("Ada"));
        Assert.Single(Things.Named(carried));
    }

    [Theory]
    [InlineData("Seat: { is: \"Big bed\", at: [5, -4.2] }", "Seat")]
    [InlineData("Seat: { is: Bath, at: [5, -3.7] }", "Seat/Water")]
    [InlineData("""
        Seat: { is: Horse, at: [5, -4.5] }
        Saddle: { is: "Blue saddle", under: "/Seat/Body/Figure/Back/SaddleSpot" }
        """, "Seat/Seat")]
    public void Who_is_only_seen_stays_and_who_is_taken_leaves_the_seat_free(string house, string goal)
    {
        using var home = new Household(Person("Ada", 12f) + Person("Otto", 16f), house);
        home.Do("wait 1");
        // Taken before she sits down, as this is how she must look once she has been taken from
        // the seat.
        var standing = Describe("Ada");
        home.Do($"drag 'Ada' '{goal}'; expect 'Ada' on 'Seat'; wait 3");
        var seated = Describe("Ada");

        // Here she only appears in the row and nobody takes her, so she must still be seated after
        // the restart, with the same values.
        home.Do("goto 'Park'; shelf open; shelf turn; restart; goto 'House'; expect 'Ada' on 'Seat'; wait 3");
        Assert.Equal(seated, Describe("Ada"));
        home.Do("goto 'Park'; shelf take 'Ada' world 8 -5; wait 2");
        Assert.Equal(standing, Describe("Ada"));
        // Otto can only sit down if the seat no longer counts Ada as its guest.
        home.Do($"goto 'House'; expect 'Ada' missing; drag 'Otto' '{goal}'; expect 'Otto' on 'Seat'");
    }

    [Theory]
    [InlineData("Cookie", "0.9 0.3")]
    [InlineData("Cookie", "0.9 0.97")]
    [InlineData("Ada", "0.9 0.3")]
    public void Who_or_what_is_in_mid_lift_at_a_restart_is_here_afterwards(string lifted, string finger)
    {
        using var home = new Household(Person("Ada", 10f), """Jar: { is: "Cookie jar", at: [17, -5] }""");
        home.Do("tap 'Jar'; wait 2; drag 'Cookie' 'Ada'; goto 'Park'; shelf open");
        // No "up" comes before the restart, so the finger still holds what it lifted.
        home.Do($"down 1 '{lifted}'; move 1 0.5 0.3; move 1 {finger}; restart; goto 'Park'; expect '{lifted}' on 'Floor'");
        Assert.Single(Things.Named("Cookie"));
        home.Do("goto 'House'; expect 'Cookie' missing");
    }

    [Fact]
    public void A_baby_of_the_cast_travels_with_an_extra()
    {
        // Ada is declared like any thing in the house instead of through Person, which makes her
        // the extra here, while Pip belongs to the cast.
        using var home = new Household(Person("Pip", 4f), "Ada: { is: Ada, at: [10, -5] }");
        home.Do("drag 'Pip' 'Ada'; shelf put 'Ada'; restart; goto 'House'; expect 'Pip' missing; expect 'Ada' missing");
        home.Do("goto 'Park'; shelf take 'Ada'; expect 'Pip' held by 'Ada'; goto 'House'; expect 'Pip' missing");
        home.Do("goto 'Park'; expect 'Pip' held by 'Ada'");
    }

    [Fact]
    public void What_is_eaten_or_binned_far_from_home_is_back_there_once()
    {
        using var home = new Household(Person("Ada", 10f), """
            Apple: { is: "Red apple", at: [4, -5] }, Jar: { is: "Cookie jar", at: [17, -5] }
            """);
        // Counted before the tap that brings out a cookie, so the equal count at the end means
        // that the eaten one is back in the jar.
        var cookies = Thing("Jar").SpawnerComponent.RemainingSpawnCount;
        home.Do("drag 'Apple' 'Ada'; tap 'Jar'; wait 2; drag 'Cookie' 'Ada'; goto 'Park'; shelf open");
        home.Do("drag 'Apple' 'Ada/MouthMiddle'; expect 'Apple' missing; wait 3");
        home.Do("drag 'Cookie' 'Ada/MouthMiddle'; expect 'Cookie' missing");
        home.Do("restart; goto 'House'; expect 'Apple' at 4 -5; expect 'Cookie' missing");
        Assert.Single(Things.Named("Apple"));
        Assert.Equal(cookies, Thing("Jar").SpawnerComponent.RemainingSpawnCount);
    }

    // The person and all that they carry, with every reported value that does not depend on where they stand.
    static string[] Describe(string person) => [.. Inspection.State()["things"]!.AsArray().OfType<JsonObject>()
        .Where(thing => $"{thing["parent"]}/{thing["name"]}/".Contains($"/{person}/"))
        .SelectMany(thing => thing["values"]!.AsObject().Where(value => !value.Key.EndsWith("MoveVelocity"))
            .Select(value => $"{thing["name"]} {thing["on"]} {value.Key} {value.Value}"))
        .Order()];
}
