namespace Quarn.Gifts;

/// <summary>What has become of one gift that the child has received.</summary>
public sealed class GiftSaveState(string giftID)
{
    public enum GiftState { Unopened = 1, Opened = 2 }

    public string GiftID => giftID;

    public GiftState State { get; set; }

    public GiftDate Date { get; set; }

    /// <summary>The gift is nowhere in the world, so the post office or its shelf has to make it again.</summary>
    public bool IsReset { get; set; } = true;

    /// <summary>The gift's contents that are somewhere in the world.</summary>
    public List<int> ActiveSubContentIndices { get; } = [];

    public void MarkAllAsReset()
    {
        IsReset = true;
        ActiveSubContentIndices.Clear();
    }
}
