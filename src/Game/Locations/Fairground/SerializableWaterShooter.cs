/*
 * Saves the two lanes' points, from which the game's Start works out the balloons and any winner.
 */
namespace Quarn.Locations;

public sealed class SerializableWaterShooter : RecordOf<WaterShooter>
{
    int targetFrame1, targetFrame2;

    public override int GetUniqueID() => 40;

    protected override void ExchangeOwn(SaveData file)
    {
        targetFrame1 = file.Int(targetFrame1);
        targetFrame2 = file.Int(targetFrame2);
    }

    protected override void Save(WaterShooter shooter)
    {
        targetFrame1 = shooter.Blue.Points;
        targetFrame2 = shooter.Yellow.Points;
    }

    protected override void Load(WaterShooter shooter)
    {
        // With 5 points to win, a stored 9 loads as 5, which is a won game.
        shooter.Blue.Points = Math.Clamp(targetFrame1, 0, shooter.PointsToWin);
        shooter.Yellow.Points = Math.Clamp(targetFrame2, 0, shooter.PointsToWin);
    }
}
