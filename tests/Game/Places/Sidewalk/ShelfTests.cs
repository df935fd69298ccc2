using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class ShelfTests
{
    const string Apple = """Apple: { is: "Red apple", at: [17, -5] }""";

    static SideWalkToggleController Shelf => SideWalkToggleController.Instance!;

    static List<Character> Row => [.. Shelf.Floor.CharactersOnSidewalk.OrderBy(person => person.Node.X)];

    static string Names => string.Join(' ', Row.Select(person => person.Node.Name));

    static string Waiting(int count, string look = "Otto") =>
        string.Concat(Enumerable.Range(1, count).Select(number => Person($"P{number}", 0f, place: "SideWalk", look: look)));

    static string? HomeOf(string name) => OvraSerialization.Instance.Records.Sidewalk.Records.OfType<SerializableCharacter>()
        .Single(record => record.Id.FindTraveller()!.Name == name).Header.CurrentScene;

    static void ExpectOnce(params string[] names) => Assert.All(names, name => Assert.Single(Things.Named(name)));

    [Fact]
    public void Those_played_with_last_stand_in_the_middle()
    {
        string[] names = ["E", "D", "C", "B", "A"];
        using var home = new Household(string.Concat(names.Select((name, i) => Person(name, 2f + 4f * i, look: "Otto"))));
        foreach (var name in names) home.Do($"down 1 '{name}'; wait 0.4; up 1");
        home.Do("goto 'Park'; shelf open");
        Assert.Equal("E C A B D", Names);
    }

    [Theory]
    [InlineData(1280, 720, 7)]
    [InlineData(1120, 720, 7)]
    [InlineData(1080, 720, 6)]
    [InlineData(960, 720, 5)]
    public void An_open_shelf_fits_the_window_at_once_and_stays_below_the_place(int width, int height, int chunk)
    {
        using var home = new Household(Waiting(10, look: "Ada"));
        home.Do("goto 'Park'; shelf open");
        Game.Screen.WindowSize = new(width, height);
        home.Do("wait 3");

        Assert.Equal((chunk, 5 - chunk / 2), (Row.Count, Shelf.List.ChunkIndex));
        var view = Game.MainCamera!.WorldRect;
        var band = new Rect(view.Min, view.Max with { Y = -5.85f });
        var drawn = Row.SelectMany(person => person.Node.GetAllInChildren<SvgMeshInterface>())
            .Where(part => part.Mesh is not null);
        Assert.All(drawn, part => Assert.True(band.Contains(part.Bounds.Rect.Min) && band.Contains(part.Bounds.Rect.Max)));
    }

    [Fact]
    public void The_night_of_a_place_dims_only_who_leaves_the_row()
    {
        using var home = new Household(Waiting(2));
        home.Do("night; goto 'Park'; shelf open");
        Assert.All(Row, person => Assert.False(IsDimmed(person)));

        home.Do("shelf take 'P1'");
        Assert.True(IsDimmed(Things.Find("P1").Need<Character>()));

        home.Do("shelf put 'P1'");
        Assert.All(Row, person => Assert.False(IsDimmed(person)));

        static bool IsDimmed(Character person) =>
            person.Node.GetAllInChildren<SvgMeshInterface>().Exists(part => part.Light != Color.White);
    }

    [Fact]
    public void Somebody_seen_on_the_shelf_or_put_straight_back_is_still_found_on_the_seat()
    {
        using var home = new Household(
            Person("Mina", 5f, -3.4f) + Person("Otto", 12f, -3.4f),
            """Chair: { is: "Red chair", at: [5, -4.3] }, Other: { is: "Red chair", at: [12, -4.3] }""",
            first: "Park");
        home.Do("shelf find 'Mina'; down 1 'Otto'; move 1 0.5 0.2; move 1 0.5 0.85; up 1");
        home.Do("expect 'Otto' on 'Sidewalk'; shelf turn; restart; goto 'House'");
        home.Do("expect 'Mina' on 'Chair'; expect 'Otto' on 'Other'");
    }

    [Fact]
    public void What_the_newcomers_wear_and_hold_is_neither_heard_nor_wondered_at()
    {
        const string Cat = "Cat: { is: Cat, under: '/Ada/Body/ArmRight/RightHand' }";
        using var home = new Household(Person("Ada", 5f) + Person("Mina", 8f) + Cat.Replace('\'', '"'));
        home.Do("goto 'Park'");
        Shelf.ToggleSideWalk();
        while (!Shelf.IsAtRest)
        {
            home.Play.Step();
            var things = Row.SelectMany(person => person.Node.GetAllInChildren<Item>()).Select(item => item.Node);
            Assert.DoesNotContain(AudioManager.AllActiveParams, sound => things.Contains(sound.Emitter));
            Assert.All(Row, person => Assert.NotEqual(FaceExpressionEnum.Happy, person.FaceAnimator.Expression));
        }
        Assert.Equal("Ada Mina".Split(' ').Order(), Row.Select(person => person.Node.Name).Order());
    }

    [Fact]
    public void Browsing_changes_no_record_and_a_shelf_at_rest_makes_no_garbage()
    {
        using var home = new Household(
            Person("Mina", 5f, -3.4f) + Person("Ada", 12f) + Person("Pip", 9f), """Chair: { is: "Red chair", at: [5, -4.3] }""");
        home.Do("drag 'Pip' 'Ada'; wait 2; goto 'Park'");
        var before = Records();
        home.Do("shelf open; wait 8");

        var allocated = GC.GetAllocatedBytesForCurrentThread();
        for (var step = 0; step < 50; step++) Game.World.Step();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - allocated);

        home.Do("repeat 4; shelf turn; end; goto 'House'");
        Assert.Equal(before, Records());

        static string[] Records() => [.. OvraSerialization.Instance.Records.Sidewalk.Records.OfType<SerializableBaseCC>()
            .Select(record => $"{record} {record.ParentID} {record.LocalPosition:0.00} {record.Header.CurrentScene} "
                + $"{(record as SerializablePlaysetObject)?.HoldingCharacter} "
                + $"{(record as SerializableCharacter)?.InteractedWithTimeStamp}")];
    }

    [Fact]
    public void Wild_play_in_two_places_loses_and_doubles_nobody_and_nothing()
    {
        string[] looks = ["Ada", "Pip", "Otto", "Rosa", "Lulu", "Wisp", "Bruno", "Mina", "Pip", "Albert"];
        using var home = new Household(string.Concat(looks.Select((look, i) => Person($"P{i}", 1.5f + 2f * i, look: look)
            + $$"""Toy{{i}}: { is: Teddy, under: "/P{{i}}/Body/ArmRight/RightHand" }""" + "\n")));
        home.Do("repeat 3; goto 'Park'; shelf open; monkey 12; goto 'House'; shelf open; monkey 8; restart; end");

        // Everything is in one of the places, or with somebody who lives in neither.
        List<string> found = [];
        foreach (var place in new[] { "Park", "House" })
        {
            home.Do($"goto '{place}'; expect everything rests");
            found.AddRange(Things.All.Select(node => node.Name));
        }
        foreach (var waiting in SidewalkList.Candidates(CategoryID.Favourite).ToList())
        {
            if (waiting.Header.CurrentScene != PlaysetPlugin.SideWalkTitle) continue;

            home.Do($"shelf find '{waiting.Id.FindTraveller()!.Name}'");
            found.AddRange(waiting.MyCC!.Node.Walk(includeInactive: true).Select(node => node.Name));
        }
        var wanted = looks.SelectMany((_, i) => new[] { $"P{i}", $"Toy{i}" }).Append("Sun hat").Append("Dotty dress");
        Assert.All(wanted, name => Assert.Single(found, name));
    }

    [Fact]
    public void An_adult_her_baby_and_its_apple_travel_together_and_exist_once()
    {
        using var home = new Household(Person("Ada", 10f) + Person("Pip", 4f), Apple);
        home.Do("drag 'Apple' 'Pip'; drag 'Pip' 'Ada'; goto 'Park'; shelf take 'Ada' world 8 -5");
        for (var visit = 0; visit < 2; visit++)
        {
            home.Do("expect 'Ada' at 8 -5; expect 'Pip' held by 'Ada'; expect 'Apple' held by 'Pip'; shelf turn");
            ExpectOnce("Ada", "Pip", "Apple", "Sun hat", "Dotty dress");
            Assert.Equal(1f, home["Ada"].Node.Scale.Y);
            home.Do("restart; goto 'House'; expect 'Ada' missing; expect 'Pip' missing; expect 'Apple' missing; goto 'Park'");
        }

        home.Do("shelf put 'Ada'; restart; goto 'Park'; expect 'Apple' missing; shelf open; expect 'Apple' held by 'Pip'");
        Assert.Equal(("Ada", "SideWalk", "SideWalk"), (Names, HomeOf("Ada"), HomeOf("Pip")));
    }

    [Fact]
    public void A_carried_baby_stands_alone_among_the_babies_and_leaves_its_holder_only_when_taken()
    {
        using var home = new Household(Person("Ada", 10f) + Person("Pip", 4f), Apple);
        home.Do("drag 'Apple' 'Pip'; drag 'Pip' 'Ada'; goto 'Park'; shelf turn Babies; expect 'Apple' held by 'Pip'");
        Assert.Equal("Pip", Names);
        home.Do("restart; goto 'House'; expect 'Pip' held by 'Ada'");

        home.Do("goto 'Park'; shelf turn Babies; shelf take 'Pip' world 4 -5; shelf take 'Ada' world 12 -5; shelf put 'Ada'");
        ExpectOnce("Pip", "Apple");
        home.Do("restart; goto 'Park'; expect 'Pip' at 4 -5; expect 'Apple' held by 'Pip'; expect 'Ada' missing");
    }

    [Fact]
    public void What_is_given_or_taken_on_the_shelf_stays_so_and_its_owner_stays_at_home()
    {
        using var home = new Household(Person("Ada", 10f, place: "Park") + Person("Otto", 4f, place: "Park"), Apple);
        home.Do("shelf open; drag 'Apple' 'Otto'; drag 'Sun hat' world 5 -5; shelf close; expect 'Apple' missing; shelf open");
        ExpectOnce("Apple", "Sun hat");
        Assert.Equal(1f, Thing("Sun hat").Node.Scale.Y);
        home.Do("restart; goto 'House'; expect 'Sun hat' on 'Floor'; expect 'Apple' missing");
        home.Do("goto 'Park'; expect 'Otto' at 4 -5; expect 'Apple' held by 'Otto'; expect 'Sun hat' missing");
    }

    [Fact]
    public void A_finger_on_somebody_pulls_the_row_sideways_and_lifts_upwards()
    {
        using var home = new Household(Waiting(3));
        home.Do("shelf open; down 1 0.5 0.85; move 1 0.7 0.83");
        var middle = Row[1];
        Assert.True(Shelf.Dragging.Offset > 5f && middle.IsOnSideWalk);

        home.Do("tap 'Shelf button'; tap 'Shelf board'; up 1; wait 3"); // Neither reacts during the pull.
        Assert.Equal((0f, true, CategoryID.Favourite), (Shelf.Dragging.Offset, Shelf.IsOpen, Shelf.Sign.Current));

        home.Do("down 1 0.5 0.85; move 1 0.51 0.78");
        Assert.True(middle.HoldStart && Row.Count == 2);
        home.Do("move 1 0.95 0.85; up 1; shelf open");
        Assert.Equal(middle, Row[2]);
    }

    [Fact]
    public void Paging_shows_everybody_once_and_the_row_glides_back_at_the_end()
    {
        using var home = new Household(Waiting(20));
        home.Do("shelf left; shelf left");
        Assert.Equal((0, 7), (Shelf.List.ChunkIndex, Row.Count));

        List<string> seen = [];
        for (var page = 0; page < 3; page++)
        {
            seen.AddRange(Row.Select(person => person.Node.Name));
            home.Do("shelf right");
        }
        Assert.Equal((20, 20, 6), (seen.Count, seen.Distinct().Count(), Row.Count));

        home.Do("tap 0.01 0.9; shelf open"); // On the silhouette that peeps in.
        Assert.Equal((7, 0f), (Shelf.List.ChunkIndex, Shelf.Dragging.Offset));
    }

    [Fact]
    public void The_sign_skips_empty_categories_and_ends_on_favourite_when_nobody_is_left()
    {
        using var home = new Household(Person("Pip", 0f, place: "SideWalk") + Person("Ada", 0f, place: "SideWalk"));
        home.Do("shelf turn; expect 'Shelf sign' state Current Adults; shelf take 'Ada' world 4 -5");
        home.Do("expect 'Shelf sign' state Current Babies; shelf take 'Pip' world 14 -5; shelf turn");
        home.Do("expect 'Shelf sign' state Current Favourite; tap 0.8 0.1; expect 'Shelf of characters' state IsOpen false");
    }

    [Fact]
    public void A_save_in_the_step_in_which_the_row_is_put_away_keeps_everybody_at_home()
    {
        using var home = new Household(Person("Ada", 10f), first: "Park");
        home.Do("shelf open");
        Shelf.Floor.Clear();
        home.Do("restart; goto 'House'; expect 'Ada' at 10 -5");
    }

    [Fact]
    public void An_emptied_chunk_brings_the_next()
    {
        using var home = new Household(Waiting(8, look: "Pip"));
        home.Do("shelf left");
        home.Do($"shelf take '{Assert.Single(Row).Node.Name}'");
        Assert.Equal(7, Row.Count);
    }

    [Fact]
    public void Browsing_sends_nobody_out_of_a_full_place_and_taking_sends_one()
    {
        using var home = new Household(Person("Mina", 4f) + Person("Ada", 14f) + Waiting(3));
        CharacterPool.Instance.MaxCharacterAmount = 2;
        home.Do("drag 'Ada' world 15 -5; shelf turn; expect 'Mina' on 'Floor'");
        home.Do("shelf take 'P1'; expect 'Mina' missing; expect 'Ada' on 'Floor'; expect 'P2' on 'Sidewalk'");
        home.Do("shelf close; shelf find 'Mina'");
    }
}
