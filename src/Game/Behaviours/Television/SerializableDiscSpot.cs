namespace Quarn.Behaviours;

/// <summary>Whether the player is on. Its disc is saved as an item that is attached to it.</summary>
public sealed class SerializableDiscSpot : PartRecordOf<DiscSpot>
{
    SerializableTappableObject tappable;

    public override int GetUniqueID() => 15;

    protected override void ExchangeOwn(SaveData file) => tappable = tappable.Exchange(file);

    protected override void Save(DiscSpot player) => tappable = SerializableTappableObject.Of(player.TappableObject);

    protected override void Load(DiscSpot player) => tappable.Load(player.TappableObject);
}
