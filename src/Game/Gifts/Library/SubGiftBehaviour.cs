namespace Quarn.Gifts;

/// <summary>On a content of a gift. When it is lost, it is back in its box the next time that the box starts.</summary>
public class SubGiftBehaviour : RootGiftBehaviour
{
    /// <summary>Its index in <see cref="Gift.ContainerGiftContents"/>.</summary>
    [Authored] public int SubGiftIndex;

    public override void Reset()
    {
        if (IsInStore) Store.MarkSubGiftAsReset(GiftID, SubGiftIndex);
    }
}
