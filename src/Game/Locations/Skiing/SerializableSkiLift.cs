namespace Quarn.Locations;

/// <summary>The cable point that each gondola is heading for. Where a gondola hangs is in its own record.</summary>
public sealed class SerializableSkiLift : SerializableBaseCC
{
    int[] gondolasIndexes = [];

    SkiLift Lift => (SkiLift)Live;

    public override RecordType GetUniqueID() => RecordType.SkiLift;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteInt(gondolasIndexes.Length);
        foreach (var index in gondolasIndexes) writer.WriteInt(index);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        gondolasIndexes = new int[reader.ReadCount()];
        for (var i = 0; i < gondolasIndexes.Length; i++) gondolasIndexes[i] = reader.ReadInt();
        base.Read(reader);
    }

    public override void Save()
    {
        gondolasIndexes = [.. Lift.Gondolas.Select(gondola => gondola.CurrentSection)];
        base.Save();
    }

    // Content may have lost gondolas or cable points since the save.
    public override void Load()
    {
        foreach (var (gondola, index) in Lift.Gondolas.Zip(gondolasIndexes))
            gondola.CurrentSection = Math.Clamp(index, 0, Lift.LiftSections.Length - 1);
        base.Load();
    }
}
