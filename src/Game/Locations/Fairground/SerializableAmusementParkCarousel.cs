/*
 * Saves how far the carousel has turned, as its Progress, and on load puts 0 in place of a value
 * that is not finite.
 */
namespace Quarn.Locations;

public sealed class SerializableAmusementParkCarousel : PartRecordOf<AmusementParkCarousel>
{
    float progress;

    public override int GetUniqueID() => 42;

    protected override void ExchangeOwn(SaveData file) => progress = (float)file.Double(progress);

    protected override void Save(AmusementParkCarousel carousel) => progress = carousel.Progress;

    protected override void Load(AmusementParkCarousel carousel) => carousel.Progress = float.IsFinite(progress) ? progress : 0f;
}
