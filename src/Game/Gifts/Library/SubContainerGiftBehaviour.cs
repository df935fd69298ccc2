namespace Quarn.Gifts;

/// <summary>On a content of a gift that holds further contents: the box in the box.</summary>
public sealed class SubContainerGiftBehaviour : SubGiftBehaviour
{
    [Authored] public Node? ContainerTransform;

    /// <summary>The gift's contents that go into this box.</summary>
    [Authored] public List<int> SubGiftIndices = [];

    protected override void Start() => SpawnSubGifts(ContainerTransform, SubGiftIndices.Contains);
}
