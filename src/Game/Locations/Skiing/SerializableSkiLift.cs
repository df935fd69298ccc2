namespace Quarn.Locations;

/// <summary>The cable point that each gondola is heading for. Where a gondola hangs is in its own record.</summary>
public sealed class SerializableSkiLift : RecordOf<SkiLift>
{
    List<int> gondolasIndexes = [];

    public override int GetUniqueID() => 36;

    protected override void ExchangeOwn(SaveData file)
    {
        gondolasIndexes = file.Ints(gondolasIndexes);
    }

    protected override void Save(SkiLift lift) => gondolasIndexes = [.. lift.Gondolas.Select(gondola => gondola.CurrentSection)];

    // Content may have lost gondolas or cable points since the save.
    protected override void Load(SkiLift lift)
    {
        foreach (var (gondola, index) in lift.Gondolas.Zip(gondolasIndexes))
            gondola.CurrentSection = Math.Clamp(index, 0, lift.LiftSections.Length - 1);
    }
}
