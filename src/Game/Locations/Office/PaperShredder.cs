/*
 * While turned on, the bin listens to its own eat event and answers each eaten item with one burst
 * of shreds and one sound. Snatches has no say in which burst plays: OnTrashed sorts every eaten
 * item afresh, and whatever is neither food nor paper gets the misc effects.
 */
namespace Quarn.Locations;

/// <summary>A bin that snatches paper and food, and shreds those and whatever else falls in, each in its own way.</summary>
public sealed class PaperShredder : Trash
{
    [Authored] public ParticleSystem? PostTrashParticles;
    [Authored] public PlayRandomClip PostTrashSound = new();

    /// <summary>These, and those below them, take the food's two colours.</summary>
    [Authored] public ParticleSystem? PostTrashFoodParticles;

    [Authored] public PlayRandomClip PostTrashFoodSound = new();
    [Authored] public ParticleSystem? PostTrashMiscParticles;
    [Authored] public PlayRandomClip PostTrashMiscSound = new();

    protected override bool Snatches(Item item) => item.Trashable.Edible || item.HasTag(Tag.Paper);

    protected override void TurnedOn()
    {
        base.TurnedOn();
        OnEatItem += OnTrashed;
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        OnEatItem -= OnTrashed;
    }

    void OnTrashed(Item item)
    {
        // Food is tested first, so an edible item that also has the paper tag shreds as food.
        if (item.Trashable is { Edible: true } food)
        {
            // Colours are set before the burst starts. Without a food system the loop runs over an
            // empty list, and just the sound plays.
            foreach (var system in PostTrashFoodParticles?.Node.GetAllInChildren<ParticleSystem>() ?? [])
                system.Birth.Colors = [food.FoodPrimary, food.FoodSecondary];
            Play(PostTrashFoodParticles, PostTrashFoodSound);
        }
        else if (item.HasTag(Tag.Paper))
        {
            Play(PostTrashParticles, PostTrashSound);
        }
        else
        {
            Play(PostTrashMiscParticles, PostTrashMiscSound);
        }
    }

    void Play(ParticleSystem? shreds, PlayRandomClip sound)
    {
        shreds?.Play();
        sound.PlayAt(Node);
    }
}
