/*
 * Checks the drawings, mud, illness and colours of pets. One test walks through the pets of a
 * whole scene, and the others put a pig or a chameleon into a Household. They act by script where
 * touch matters and call the components directly where exact amounts or moments matter. Restarts
 * in between show what is saved, and the helpers look pets up by name at each use, so they also
 * work after loading.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests.Characters;

public sealed class PetTests
{
    const string ChameleonAndTomato = """
        Chameleon: { is: Chameleon, at: [6, -5] }
        Tomato: { is: Tomato, at: [10, -5] }
        Cone: { is: "Rainbow snow cone", at: [14, -5] }
        """;

    static Pet Pet(string name) => (Pet)Thing(name);

    static ChameleonPet Chameleon => (ChameleonPet)Thing("Chameleon");

    /// <summary>
    /// Converted to whole bytes, so that colours can be compared exactly although they shift
    /// gradually.
    /// </summary>
    static (Color32 Body, Color32 Pattern) Shown =>
        ((Color32)Chameleon.CurrentPrimaryColor, (Color32)Chameleon.CurrentSecondaryColor);

    [Fact]
    public void Every_pet_has_seven_faces_four_poses_and_a_voice()
    {
        using var game = new TestGame();
        game.Robot.Play("goto \"TryPets\"");
        var pets = Item.AllItemsInScene.OfType<Pet>().ToList();

        // Assert.All passes on an empty list, so this lower bound keeps the test from succeeding
        // without pets.
        Assert.InRange(pets.Count, 16, int.MaxValue);
        Assert.All(pets, pet =>
        {
            // The face must have exactly two animated parts, with seven frames apiece.
            Assert.Equal([7, 7], pet.FaceAnimator!.Node.GetAllInChildren<MeshAnimator>().Select(part => part.FrameCount));
            Assert.Equal(4, pet.Pose.Trunk!.FrameCount);
            Assert.NotEmpty(pet.StatelessTappable.TapSounds.AudioClips);
            Assert.Equal(pet.Coat, pet.Pose.Trunk.SvgMeshInterface.GetAlternateColor(UserType.Skin));
        });
    }

    [Fact]
    public void A_pet_waddles_while_it_is_carried_and_travels_in_a_hand_with_its_mud_and_disease()
    {
        using var home = new Household(Person("Mina", 5f), "Pig: { is: Pig, at: [10, -5] }");
        Pet("Pig").Dirtiness.MakeDirty(silently: true, 0.4f);

        // The finger is not lifted, so the pig is still being carried when the waddle is checked.
        home.Do("down 1 'Pig'; move 1 0.6 0.5 0.3");
        Assert.True(Pet("Pig").Pose.IsWaddling);
        home.Do("up 1; expect 'Pig' state IsWaddling false; wait 1; drag 'Pig' 'Mina'; expect 'Pig' held by 'Mina'");
        home.Do("expect 'Mina' state Expression Happy; expect 'Pig/Face' state Expression Happy");
        Pet("Pig").Health.AddHealthState(HealthState.Disease2, silently: true);
        home.Do("restart; goto 'House'; expect 'Pig' held by 'Mina'; expect 'Pig/Face' state Expression Sick");

        var pig = Pet("Pig");
        Assert.Equal([HealthState.Disease2], pig.Health.Diseases);
        // The coat keeps its own colour while the shown skin differs, because the illness only
        // tints what is drawn.
        Assert.NotEqual(pig.Coat, pig.Pose.Trunk!.SvgMeshInterface.Palette!.Shown((int)UserType.Skin));
        // The mud amount of 0.4 comes back as the alpha of the coating. It covers the trunk but
        // neither the head nor the sleep bubble.
        Assert.Equal(0.4f, pig.Pose.Trunk.SvgMeshInterface.Coating!.Alpha);
        Assert.All(pig.Pose.Head!.GetAllInChildren<SvgMeshInterface>(), mesh => Assert.Null(mesh.Coating));
        Assert.Null(pig.Snoring.SleepBubble!.Need<SvgMeshInterface>().Coating);
    }

    [Fact]
    public void A_pet_that_began_in_the_mud_stays_clean_once_it_was_washed()
    {
        // The scene itself says the pig is dirty. After washing and a restart the saved state has
        // to win over that starting value.
        using var home = new Household("", "Pig: { is: Pig, at: [10, -5], Pet: { Dirtiness: { Progress: 1 } } }");
        home.Do("expect 'Pig' state IsDirty true");
        Pet("Pig").Dirtiness.MakeClean(silently: true);
        home.Do("restart; goto 'House'; wait 0.5; expect 'Pig' state IsDirty false");
    }

    [Fact]
    public void A_hundred_strokes_of_the_brush_clean_a_pet_and_only_the_last_sparkles()
    {
        using var home = new Household("", """
            Pig: { is: Pig, at: [10, -5] }
            Brush: { is: "Pet brush", at: [10, -5.1] }
            """);
        bool Sparkles() => Game.Scenes.Active.Roots.Any(root => root.Name.StartsWith("Sparkles"));
        var mud = Pet("Pig").Dirtiness;
        mud.MakeDirty(silently: true);

        // The brush lies beside the pig, so strokes can be given by calling OnMove without a drag.
        // After 99 the pig still counts as dirty and nothing has sparkled; the hundredth does
        // both.
        for (var stroke = 0; stroke < 99; stroke++) Thing("Brush").StainRemover.OnMove();
        Assert.True(mud.IsDirty);
        Assert.False(Sparkles());

        Thing("Brush").StainRemover.OnMove();
        Assert.False(mud.IsDirty);
        Assert.True(Sparkles());
    }

    [Fact]
    public void The_chameleon_waits_a_second_then_turns_whole_and_then_gets_its_pattern()
    {
        using var home = new Household("", ChameleonAndTomato);
        var (body, pattern) = ((Color32)Thing("Tomato").Trashable.FoodPrimary, (Color32)Thing("Tomato").Trashable.FoodSecondary);

        Chameleon.MyMouth!.ReactToEating(Thing("Tomato"));
        // Just short of the one second delay, so both colours must still be the old ones.
        home.Do("wait 0.95");
        Assert.Equal((new(87, 217, 158), new(255, 217, 80)), Shown);

        // The middle stage, in which the pattern has taken on the body colour. The green channel
        // stands for the whole comparison, and a difference of 1 is allowed for rounding.
        home.Play.WaitUntil("all of it is red", () => Shown.Body == body && Math.Abs(Shown.Pattern.G - body.G) <= 1);
        home.Play.WaitUntil("the pattern is back", () => Shown == (body, pattern));
    }

    [Fact]
    public void A_chameleon_saved_in_mid_shift_loads_the_colours_of_its_drink()
    {
        using var home = new Household("", ChameleonAndTomato);
        Chameleon.MyMouth!.ReactToEating(Thing("Cone"));
        Assert.True(Chameleon.IsRainbow);
        // The drink follows the rainbow cone at once, so the later meal has to replace the earlier
        // one.
        Chameleon.MyMouth!.ReactToDrinking(new() { LiquidColor = new(1f, 0f, 0f, 0.8f) });

        // After 1.5 seconds the one second delay is over but the shift is still running. Loading
        // must give the final colours of the drink, not the mixture on screen when the game was
        // left.
        home.Do("wait 1.5; restart; goto 'House'");

        Assert.Equal((new(255, 0, 0), new(204, 255, 0)), Shown);
    }
}
