/*
 * Saves the couch's state and height only. Its speed and the wait it was in are not kept, so the
 * ride's steps must be able to go on without them after a load.
 */
namespace Quarn.Locations;

public sealed class SerializableCometCrater : RecordOf<CometCrater>
{
    CometCrater.CometCraterState state;
    float couchPosY;

    public override int GetUniqueID() => 38;

    protected override void ExchangeOwn(SaveData file)
    {
        state = file.Enum(state);
        if (!Enum.IsDefined(state)) state = CometCrater.CometCraterState.Finished; // Which brings the couch home.
        couchPosY = file.Float(couchPosY);
    }

    protected override void Save(CometCrater comet)
    {
        state = comet.State;
        couchPosY = comet.CouchHeight;
    }

    protected override void Load(CometCrater comet)
    {
        comet.State = state;
        comet.CouchHeight = couchPosY;
    }
}
