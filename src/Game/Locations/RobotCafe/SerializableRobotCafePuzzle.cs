/*
 * Saves the picture index of each puzzle button in the order of PuzzleButtons, and gives the
 * indexes back by position.
 */
namespace Quarn.Locations;

public sealed class SerializableRobotCafePuzzle : RecordOf<RobotCafePuzzle>
{
    List<int> puzzleButtonIndexes = [];

    public override int GetUniqueID() => 32;

    protected override void ExchangeOwn(SaveData file)
    {
        puzzleButtonIndexes = file.Ints(puzzleButtonIndexes);
    }

    protected override void Save(RobotCafePuzzle puzzle) =>
        puzzleButtonIndexes = [.. puzzle.PuzzleButtons.Select(button => button.CurrentAnimationIndex)];

    /// <summary>
    /// Zip stops at the shorter list, and the cast to uint turns a negative index into a huge one,
    /// which is skipped.
    /// </summary>
    protected override void Load(RobotCafePuzzle puzzle)
    {
        // The place may have fewer buttons or pictures than when it was saved.
        foreach (var (button, index) in puzzle.PuzzleButtons.Zip(puzzleButtonIndexes))
            if ((uint)index < button.Animations.Length) button.CurrentAnimationIndex = index;
    }
}
