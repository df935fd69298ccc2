/*
 * Replaces plain eating with digestion. ReactToEating takes a meal apart into items, destroys
 * those without a matching row, and hides the others in the stomach. Each meal runs its own Digest
 * routine, which waits, rumbles and gives its items back one by one, while the stomach holds what
 * is still owed from all meals. A world save empties the stomach at once. Both ways end in
 * GiveBack, which wraps only pairs that it could remove from the stomach.
 */
namespace Quarn.Characters;

/// <summary>The mouth of the munching beast, which rumbles after a meal and gives some kinds of food back wrapped.</summary>
public sealed class TivraMouth : Mouth, INeedsRest
{
    const float SecondsOfRumbling = 1.2f, SecondsBetweenBundles = 0.5f;
    const float BundleSpacing = 0.7f;
    const int BundlesInARow = 3;

    /// <summary>Food that no row names is gone; of several rows, one is chosen at random.</summary>
    [Authored] public FoodToPoop[] FoodToPoopTable = [];

    /// <summary>Where the bundles come out.</summary>
    [Authored] public Node OutletTransform = null!;

    [Authored] public SoundClip? DigestionSound;
    [Authored] public ShakeBehaviour[] ShakeBehaviours = [];

    readonly List<FoodPoopPair> stomach = [];
    /// <summary>
    /// Runs on across meals. Counts 0, 1, 2 and 3 give sideways offsets of 0, -0.7, -1.4 and 0
    /// again.
    /// </summary>
    int bundlesGiven;

    bool INeedsRest.IsAtRest => stomach.Count == 0;

    public override EnumPostEatAction ReactToEating(ComponentContainer thingBeingEaten)
    {
        // The base's answer is ignored, since this method removes the items itself.
        base.ReactToEating(thingBeingEaten);

        var items = thingBeingEaten.Node.GetAllInChildren<Item>(includeInactive: true);
        // All are detached before any is destroyed, so that an item inside another can be kept
        // when the outer one goes.
        foreach (var item in items) item.Detach();

        List<FoodPoopPair> meal = [];
        foreach (var item in items)
        {
            if (FindPossiblePoops(item) is [_, ..] wrappers)
            {
                item.Node.Active = false;
                meal.Add(new(item, Game.Random.Pick(wrappers)));
            }
            else OvraDestroyer.Destroy(item);
        }

        stomach.AddRange(meal);
        if (meal.Count > 0) StartCountedRoutine(Digest(meal));
        // Destroy would make the caller remove food that may be waiting in the stomach.
        return EnumPostEatAction.DoNothing;
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        OvraSerialization.Instance.GoingToSaveWorld += EmptyStomach;
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        OvraSerialization.Instance.GoingToSaveWorld -= EmptyStomach;
    }

    Template[] FindPossiblePoops(Item item) =>
        [.. FoodToPoopTable.Where(row => item.HasTag(row.FoodCriterion)).Select(row => row.PoopTemplate)];

    IEnumerator<Wait> Digest(List<FoodPoopPair> meal)
    {
        Makeover.Play(DigestionSound, Node);
        yield return Wait.Seconds(EatParticles?.Root.Get<ParticleSystem>()?.Emission.Duration ?? 0f);

        FaceAnimator?.SetExpressionTemporarily(FaceExpressionEnum.Sleepy, SecondsOfRumbling);
        foreach (var shake in ShakeBehaviours) shake.ShakeForDuration();
        yield return Wait.Seconds(SecondsOfRumbling);

        // Walks the meal's own list, because GiveBack removes from the stomach, and changing a
        // list during its foreach throws.
        foreach (var pair in meal)
        {
            GiveBack(pair, playFx: true);
            yield return Wait.Seconds(SecondsBetweenBundles);
        }
    }

    // Swallowed food has no place in a save, so it comes out early.
    void EmptyStomach(bool isPause)
    {
        while (stomach is [var first, ..]) GiveBack(first, playFx: false);
    }

    void GiveBack(FoodPoopPair pair, bool playFx)
    {
        // A save during digestion may have given this pair back already; the routine then finds
        // nothing to remove.
        if (!stomach.Remove(pair)) return;

        // Side by side, or each bundle would hide the one before.
        var aside = new Vector2(-BundleSpacing * (bundlesGiven++ % BundlesInARow), 0f);
        pair.FoodItem.Node.Position2D = OutletTransform.PointToWorld(aside);
        WrappingSpot.CreateWrapper(pair.FoodItem, pair.PoopTemplate, delayed: false, useItemRotation: false, playFx);
    }

    public sealed class FoodToPoop
    {
        [Authored] public Tag FoodCriterion;
        [Authored] public Template PoopTemplate = null!;
    }

    readonly record struct FoodPoopPair(Item FoodItem, Template PoopTemplate);
}
