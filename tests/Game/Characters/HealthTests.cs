/*
 * Gives diseases and cures to characters and pets and checks what can be seen and heard of them:
 * head, face, skin colour, particles and sounds. Give adds the states at once, but their signs
 * need time, so a wait or some steps come before most checks. SymptomsOn and Sounds read the
 * running particles and the sounds now playing, so they tell only of the present moment.
 */
using static Quarn.Characters.FaceExpressionEnum;
using static Quarn.Tests.Household;

namespace Quarn.Tests.Characters;

public sealed class HealthTests
{
    /// <summary>
    /// Counts looping systems only, so a single burst is no symptom. It searches all children,
    /// which takes in a pet that the patient carries.
    /// </summary>
    static int SymptomsOn(Character patient) =>
        patient.Node.GetAllInChildren<ParticleSystem>().Count(system => system.Emission.Loops && system.IsPlaying);

    static bool Sounds(string clip) => AudioManager.AllActiveParams.Any(sound => sound.Clip?.Name == clip);

    static void Give(HealthComponent health, params HealthState[] states) =>
        Array.ForEach(states, state => health.AddHealthState(state, silently: false));

    [Fact]
    public void The_shivers_sink_and_shake_the_head_until_the_right_cure_comes()
    {
        using var home = new Household(Person("Mina", 5f));
        var mina = home["Mina"];
        var well = mina.Head.LocalXY;

        // The same disease is given twice and must count once: one symptom here, and a single
        // entry in the list further down.
        Give(mina.Health, HealthState.Disease4, HealthState.Disease4);
        home.Do("wait 1.05");
        HashSet<Vector2> places = [];
        for (var step = 0; step < 10; step++)
        {
            home.Play.Step();
            places.Add(mina.Head.LocalXY);
        }
        // Ten different places in ten steps show that the head moves in each step.
        Assert.Equal(10, places.Count);
        // The head shakes within 0.02 of a point 0.2 below its usual place. The last digit leaves
        // room for rounding.
        Assert.All(places, place => Assert.InRange(Vector2.Distance(place, well - new Vector2(0f, 0.2f)), 0f, 0.0201f));
        Assert.Equal(1, SymptomsOn(mina));

        // The wrong cure is heard but leaves the disease and the sick face as they were.
        Give(mina.Health, HealthState.Cure5);
        home.Play.Step(2);
        Assert.True(Sounds("disease-cure"));
        Assert.Equal([HealthState.Disease4], mina.Health.Diseases);
        Assert.Equal(Sick, mina.FaceAnimator.Expression);

        Give(mina.Health, HealthState.Cure4);
        home.Do("wait 1.1");
        // The head must return to exactly where it was, or repeated illness would shift it. The
        // happy face is brief and gives way to the neutral one.
        Assert.Equal((well, Happy, 0), (mina.Head.LocalXY, mina.FaceAnimator.Expression, SymptomsOn(mina)));
        home.Do("expect 'Mina/Face' state Expression Neutral");
    }

    [Fact]
    public void Diseases_blend_and_come_back_silently_after_a_restart_but_not_one_that_was_cured()
    {
        using var home = new Household(Person("Mina", 5f));
        var blend = (HealthManager.Instance!.SkinColor_Disease1 + HealthManager.Instance.SkinColor_Disease6) * 0.5f;
        Give(home["Mina"].Health, HealthState.Disease1, HealthState.Disease6);
        home.Do("wait 1.1");
        Assert.Equal(blend, home["Mina"].PartHelper.Skin.DiseaseColor);

        // A third disease comes and is cured just before the restart. Only the first two may
        // return, with the even mix of their colours.
        Give(home["Mina"].Health, HealthState.Disease2);
        home.Do("wait 1");
        Give(home["Mina"].Health, HealthState.Cure2);
        home.Play.Step(2);
        Assert.NotEqual(blend, home["Mina"].PartHelper.Skin.DiseaseColor); // It still waits for its particles.

        home.Do("restart; goto 'House'");
        Assert.False(Sounds("disease-infect"));
        Assert.Equal([HealthState.Disease1, HealthState.Disease6], home["Mina"].Health.Diseases);
        Assert.Equal((blend, 2), (home["Mina"].PartHelper.Skin.DiseaseColor, SymptomsOn(home["Mina"])));
        Assert.Equal(Sick, home["Mina"].FaceAnimator.Expression);
    }

    [Theory]
    [InlineData(HealthState.Disease1)]
    [InlineData(HealthState.Disease3)]
    [InlineData(HealthState.Disease6)]
    public void Who_stands_before_a_patient_hides_the_symptoms(HealthState disease)
    {
        using var home = new Household(Person("Mina", 5f) + Person("Otto", 5f, -5.4f), "Cat: { is: Cat, at: [5.2, -5] }");
        Give(home["Mina"].Health, disease);
        Give(Things.Find("Cat").Need<Pet>().Health, disease);
        home.Do("wait 1.5");

        var otto = home["Otto"];
        // Depth grows away from the viewer, so Otto's back is his own depth plus his scaled
        // thickness behind. A symptom must lie between that and the patient's face.
        var backOfOtto = otto.Node.Z + otto.DepthSorting.Thickness.Back * otto.Node.Scale.Z;
        foreach (var patient in new[] { "Mina", "Cat" }.Select(Things.Find))
        {
            var symptom = patient.GetAllInChildren<ParticleSystem>().Single(system => system.Emission.Loops && system.IsPlaying);
            var face = patient.GetAllInChildren<FaceAnimator>().Single();
            // With a sorting order of zero, depth alone decides what covers what.
            Assert.Equal(0, symptom.SortingOrder);
            Assert.InRange(symptom.Node.Z, backOfOtto, face.Node.Z);
        }
    }

    [Fact]
    public void A_cured_sleeper_sleeps_on()
    {
        using var home = new Household(Person("Mina", 3f), """Bed: { is: "Big bed", at: [10, -4.3] }""");
        Give(home["Mina"].Health, HealthState.Disease1, HealthState.Disease7);
        home.Do("drag 'Mina' 'Bed/Mattress'; wait 1");
        Give(home["Mina"].Health, HealthState.CureAllDiseases);

        // The wait outlasts the reaction to the cure, so the face seen next is the one that stays.
        home.Do("expect 'Mina' state IsSick false; wait 2.5");
        Assert.Equal(Sleepy, home["Mina"].FaceAnimator.Expression);
    }

    [Fact]
    public void Breath_shows_at_the_mouths_of_a_character_and_the_pet_that_it_carries_into_the_cold()
    {
        using var home = new Household(Person("Mina", 5f), """
            Cold: { is: "Cold air", left: 12, right: 21 }
            Cat: { is: Cat, at: [8, -5] }
            """);
        home.Do("drag 'Cat' 'Mina'; drag 'Mina' world 15 -5; wait 0.5");
        // One breath is Mina's and one the cat's, which hangs below her in the tree while she
        // holds it.
        Assert.Equal(2, SymptomsOn(home["Mina"]));

        home.Do("drag 'Mina' world 5 -5; wait 0.5");
        Assert.Equal(0, SymptomsOn(home["Mina"]));
    }
}
