namespace Quarn.Behaviours;

public sealed class SerializableStopwatchTimer : SerializableBaseCC
{
    bool isRunning;
    int[] animatorIndexes = [];

    StopwatchTimer Watch => (StopwatchTimer)Live;

    public override RecordType GetUniqueID() => RecordType.StopwatchTimer;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteBool(isRunning);
        writer.WriteInt(animatorIndexes.Length);
        foreach (var frame in animatorIndexes) writer.WriteInt(frame);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        isRunning = reader.ReadBool();
        animatorIndexes = new int[reader.ReadCount(sizeof(int))];
        for (var i = 0; i < animatorIndexes.Length; i++) animatorIndexes[i] = reader.ReadInt();
        base.Read(reader);
    }

    public override void Save()
    {
        isRunning = Watch.IsRunning;
        animatorIndexes = [.. Watch.NumberAnimators.Select(digit => digit.CurrentFrame)];
        base.Save();
    }

    public override void Load()
    {
        Watch.IsRunning = isRunning;
        foreach (var (digit, frame) in Watch.NumberAnimators.Zip(animatorIndexes)) digit.Jump(frame);
        base.Load();
    }
}
