namespace Quarn.Gifts;

/// <summary>On a gift's main item: wraps it while the gift is unopened, and fills it with its contents.</summary>
public sealed class GiftBehaviour : RootGiftBehaviour, IGift
{
    /// <summary>The container that the contents go into.</summary>
    [Authored] public Node? ContainerTransform;

    /// <summary>The contents that a <see cref="SubContainerGiftBehaviour"/> inside this item makes.</summary>
    [Authored] public List<int> SubGiftIndicesToIgnore = [];

    public void OnUnwrapped()
    {
        if (IsInStore) Store.UnwrapGift(GiftID);
    }

    public override void Reset()
    {
        if (IsInStore) Store.MarkGiftAsReset(GiftID);
    }

    // An item that is loaded has been wrapped before: its record takes the wrapping away again.
    protected override void Created()
    {
        if (!IsInStore || !Store.IsWrapped(GiftID) || !GiftLibrary.Instance.Contains(GiftID)) return;

        var owner = Node.Need<Item>();
        owner.StartWrappedTemplateReference = GiftLibrary.Instance.GetWrappingForID(GiftID, owner.IsPet);
    }

    protected override void Start() => SpawnSubGifts(ContainerTransform, index => !SubGiftIndicesToIgnore.Contains(index));
}
