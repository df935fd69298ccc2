/*
 * Matches a reusable set of figures to the records just outside the shown chunk of a SidewalkList.
 * PopulateSilhouettes sets the distance at which each side begins, frees figures that are no
 * longer due, then gives one to each waiting record. GetCenterOfSilhouettes and SideAt read that
 * same distance, so their answers hold only after it has run. A figure is free while its Record is
 * null, and freed figures stay in the list for later use.
 */
namespace Quarn.Places;

/// <summary>Shows a figure for everybody in the next chunk on each side. The first peeps in at the edge.</summary>
public sealed class Silhouettes
{
    const float InsideEdge = 0.45f;
    const float VisibilityOffset = 1.5f; // So much further out they stand while the shelf is closed.
    /// <summary>
    /// Half of this also reaches inward from the first figure in SideAt, so a tap 1.1 short of its
    /// middle still counts.
    /// </summary>
    const float NearestToRow = 2.2f;

    [Authored] public ComponentContainer Holder = null!;
    [Authored] public Template Template = null!;
    [Authored] public List<Drawing> AdultSilhouettes = [], OldPeopleSilhouettes = [], KidSilhouettes = [];
    [Authored] public List<Drawing> BabySilhouettes = [], FantasySilhouettes = [];

    readonly List<CharacterSilhouette> figures = [];
    float nearest;

    /// <summary>The local x of the middle of the figures on one side.</summary>
    public float GetCenterOfSilhouettes(SidewalkList list, DirectionX side) =>
        XOf(side, (Math.Min(list.ChunkSize, list.CountBeyond(side)) - 1) / 2f);

    /// <summary>The side whose figures stand at this local x or further out; None for an x in the row.</summary>
    public DirectionX SideAt(float x) =>
        MathF.Abs(x) < nearest - NearestToRow / 2f ? DirectionX.None : x < 0f ? DirectionX.Left : DirectionX.Right;

    public void PopulateSilhouettes(SideWalkCharacterFloor floor, float halfWidth, bool isOpen)
    {
        var list = floor.List;
        // Each person beyond ChunkSize pushes both sides out by half a spacing: 9 shown with a
        // size of 7 gives one whole spacing.
        var widening = Math.Max(0, list.ShownCount - list.ChunkSize) * SideWalkCharacterFloor.Spacing / 2f;
        nearest = MathF.Max(halfWidth - InsideEdge + widening, floor.SpotOf(list.ChunkEnd - 1) + NearestToRow);
        if (!isOpen) nearest += VisibilityOffset;

        var (first, end) = (Math.Max(0, list.ChunkIndex - list.ChunkSize), Math.Min(list.Count, list.ChunkEnd + list.ChunkSize));
        // Freeing comes before showing, so that the loops below can reuse these figures at once.
        foreach (var figure in figures)
        {
            var index = list.IndexOf(figure.Record);
            // A free figure has index -1, which is below first, and is merely freed again.
            if (index < first || index >= end || (list.IsShown(index) && figure.Record!.MyCC is not null)) Pool(figure);
            else if (list.IsShown(index)) figure.SidewalkPosition = floor.SpotOf(index); // Until its person is spawned.
        }
        // Places count outward from the row: with ChunkIndex 9 and ChunkSize 7, record 8 gets
        // place 0 and record 2 gets place 6.
        for (var i = first; i < list.ChunkIndex; i++) Show(list[i], XOf(DirectionX.Left, list.ChunkIndex - 1 - i));
        for (var i = list.ChunkEnd; i < end; i++) Show(list[i], XOf(DirectionX.Right, i - list.ChunkEnd));
    }

    public void Offset(float offset)
    {
        // Only the nodes move; each SidewalkPosition stays as it was.
        foreach (var figure in figures) figure.Node.LocalX += offset;
    }

    public void PoolSilhouette(SerializableCharacter record)
    {
        if (Find(record) is { } figure) Pool(figure);
    }

    public void PoolAllSilhouettes() => figures.ForEach(Pool);

    static void Pool(CharacterSilhouette figure)
    {
        figure.Record = null;
        figure.Node.Active = false;
    }

    float XOf(DirectionX side, float place) =>
        (side == DirectionX.Left ? -1f : 1f) * (nearest + place * SideWalkCharacterFloor.Spacing);

    CharacterSilhouette? Find(SerializableCharacter? record) => figures.Find(figure => figure.Record == record);

    void Show(SerializableCharacter record, float x)
    {
        if (Find(record) is not { } figure)
        {
            // Searching for null yields a free figure.
            figure = Find(null) ?? MakeFigure();
            figure.Record = record;
            figure.Node.Need<SvgMeshInterface>().SetMesh(DrawingFor(record));
            // CopySign puts a new figure further out on its own side, left or right, than the
            // SidewalkPosition it gets below.
            figure.Node.LocalXY = new(x + MathF.CopySign(VisibilityOffset, x), SideWalkCharacterFloor.RowY);
            figure.Node.Active = true;
            Holder.Restack();
        }
        figure.SidewalkPosition = x;
    }

    CharacterSilhouette MakeFigure()
    {
        figures.Add(Game.World.Instantiate(Template.Root, Holder.Node).Need<CharacterSilhouette>());
        return figures[^1];
    }

    Drawing DrawingFor(SerializableCharacter record)
    {
        var drawings = record.Category == CategoryID.FantasyCharacters ? FantasySilhouettes : record.Age switch
        {
            AgeSetting.Baby => BabySilhouettes,
            AgeSetting.Kid => KidSilhouettes,
            AgeSetting.Old => OldPeopleSilhouettes,
            _ => AdultSilhouettes,
        };
        // The remainder gives a record the same drawing each time: SceneID 7 among 3 drawings
        // picks index 1. The chosen list must not be empty.
        return drawings[(int)(record.Id.SceneID % drawings.Count)];
    }
}
