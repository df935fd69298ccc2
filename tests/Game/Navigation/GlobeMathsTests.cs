/*
 * Checks the globe's arithmetic on plain values, without starting a game. It covers picking a lap
 * for a district, cutting a mesh into narrow columns, and the bounds of bent shapes.
 */
namespace Quarn.Tests;

public sealed class GlobeMathsTests
{
    /// <summary>
    /// In a loop of ten, district 0 lies at -10, 0, 10 and so on. From 9 the closest is 10 and the
    /// one to the left 0; from 19 the current lap starts at 10.
    /// </summary>
    [Theory]
    [InlineData(9, 0, LoopSelection.Closest, 10)]
    [InlineData(9, 0, LoopSelection.Left, 0)]
    [InlineData(19, 0, LoopSelection.Current, 10)]
    [InlineData(-1, 3, LoopSelection.Right, 3)]
    [InlineData(0, 9, LoopSelection.Closest, -1)]
    [InlineData(2, 5, LoopSelection.Left, -5)]
    public void A_district_is_found_in_the_lap_that_is_asked_for(
        float from, float district, LoopSelection selection, float expected) =>
        Assert.Equal(expected, new DistrictLoop(10).Find(district, from, selection), 0.001f);

    [Fact]
    public void Cut_into_columns_a_mesh_covers_the_same_area_with_no_wide_triangle()
    {
        var whole = new Mesh
        {
            Vertices = [new(-3.2f, 0, 0), new(2, -1, 0), new(0.3f, 2, 0), new(-3.2f, 4, 0)],
            Indices = [0, 1, 2, 2, 3, 0],
            Submeshes = [new(0, 6, Material.Opaque)],
        };
        var cut = MeshColumns.Cut(whole, 0.5f);

        // An equal sum shows that the cut loses no area and doubles none.
        Assert.Equal(Triangles(whole).Sum(Area), Triangles(cut).Sum(Area), 0.001f);
        Assert.All(Triangles(cut), corners => Assert.InRange(corners.Max(at => at.X) - corners.Min(at => at.X), 0f, 0.5f));
        // A submesh that kept its old count of 6 would cover just the first two triangles.
        Assert.Equal(cut.Indices.Length, cut.Submeshes[0].IndexCount);

        static IEnumerable<Vector3[]> Triangles(Mesh mesh) => mesh.Indices.Select(index => mesh.Vertices[index]).Chunk(3);
        static float Area(Vector3[] corners) => Vector3.Cross(corners[1] - corners[0], corners[2] - corners[0]).Length() / 2f;
    }

    [Fact]
    public void What_is_bent_stays_within_the_rectangle_by_which_it_is_culled()
    {
        var (flat, chance) = (new Rect(new(-8, -3), new(30, 6)), new Chance(1));
        // The fixed seed gives the same points on every run. A bent point outside the rectangle
        // could be culled while still in view.
        var (pivot, still) = (new Vector2(11, 0), Matrix3x2.Identity);
        Bend[] bends = [GlobeCurve.Flat, GlobeCurve.FannedOut(pivot, still), GlobeCurve.Standing(pivot, still)];
        foreach (var bend in bends)
            for (var i = 0; i < 200; i++)
                Assert.True(bend.Around(flat).Contains(
                    bend.Apply(flat.Min + flat.Size * new Vector2(chance.Value, chance.Value))));
    }
}
