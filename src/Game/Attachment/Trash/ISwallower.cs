namespace Quarn.Attachment;

/// <summary>What an item can be thrown into: a bin, a mouth or a cash register.</summary>
public interface ISwallower
{
    /// <summary>Sends a <see cref="TemporaryFlyingObject"/> of the item in, and reacts. The caller removes the item.</summary>
    void Swallow(Item item);

    /// <summary>Whether it takes an item that is let go this far above or below the collider on its node.</summary>
    bool Catches(Item item, float distance) => false;
}
