namespace Quarn.Locations;

public sealed class SerializableRobotCafePuzzle : SerializableBaseCC
{
    int[] puzzleButtonIndexes = [];

    AnimationSwitcher[] Buttons => ((RobotCafePuzzle)Live).PuzzleButtons;

    public override RecordType GetUniqueID() => RecordType.RobotCafePuzzle;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteInt(puzzleButtonIndexes.Length);
        foreach (var index in puzzleButtonIndexes) writer.WriteInt(index);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        puzzleButtonIndexes = new int[reader.ReadCount()];
        for (var i = 0; i < puzzleButtonIndexes.Length; i++) puzzleButtonIndexes[i] = reader.ReadInt();
        base.Read(reader);
    }

    public override void Save()
    {
        puzzleButtonIndexes = Array.ConvertAll(Buttons, button => button.CurrentAnimationIndex);
        base.Save();
    }

    public override void Load()
    {
        // The place may have fewer buttons or pictures than when it was saved.
        foreach (var (button, index) in Buttons.Zip(puzzleButtonIndexes))
            if ((uint)index < button.Animations.Length) button.CurrentAnimationIndex = index;
        base.Load();
    }
}
