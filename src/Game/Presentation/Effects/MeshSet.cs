/*
 * Draws a random entry from an authored list, keeping the last index between calls to leave it
 * out.
 */
namespace Quarn.Presentation;

/// <summary>Drawings to choose from by chance, never the same twice in a row.</summary>
public sealed class MeshSet : Asset, IChecksContent
{
    [Authored] public List<Drawing> MeshReferences = [];

    int previousIndex = -1;

    public Drawing GetRandom()
    {
        var avoidsPrevious = previousIndex >= 0 && MeshReferences.Count > 1;
        var index = Game.Random.Range(0, MeshReferences.Count - (avoidsPrevious ? 1 : 0));
        // With 4 drawings and previous index 1, the draw gives 0 to 2; 1 and 2 shift to 2 and 3.
        if (avoidsPrevious && index >= previousIndex) index++;
        previousIndex = index;
        return MeshReferences[index];
    }

    public void CheckContent(Action<string> complain)
    {
        if (MeshReferences.Count == 0) complain("a set of drawings needs at least one.");
    }
}
