/*
 * Listens to its item's stain event and has the stain maker that comes with it place the stain, at
 * once or after the delay.
 */
namespace Quarn.Substances;

/// <summary>Makes an item messy: it leaves a stain in its food colour where it lands.</summary>
public sealed class StainProducer : VornComponent
{
    /// <summary>
    /// Must not change between Enable and Disable, or the handler stays subscribed.
    /// </summary>
    [Authored] public bool Enabled;

    Item Item => (Item)Owner;

    public void Enable()
    {
        if (Enabled) Item.OnStain += CreateStain;
    }

    public void Disable()
    {
        if (Enabled) Item.OnStain -= CreateStain;
    }

    void CreateStain(StainMaker stainMaker, float delay)
    {
        if (delay == 0f) Stain(stainMaker, didFall: true);
        else stainMaker.StartCountedRoutine(StainAfterBounce(stainMaker, delay));
    }

    IEnumerator<Wait> StainAfterBounce(StainMaker stainMaker, float seconds)
    {
        yield return Wait.Seconds(seconds);
        // The item may be gone, or HoldStart set, once the wait ends; then no stain is made.
        if (Item.Exists() && !Item.HoldStart) Stain(stainMaker, didFall: false);
    }

    void Stain(StainMaker stainMaker, bool didFall) =>
        stainMaker.CreateStain(Item, didFall, ResourcePackageGeneral.Instance?.Sfx_Stain);
}
