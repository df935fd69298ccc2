namespace Quarn.Substances;

/// <summary>Draws many tinted sprites of one sheet as one mesh. Its quads form a ring: the newest replaces the oldest.</summary>
[MadeByCode]
public sealed class Decals : Renderer
{
    /// <param name="Position">The decal's middle, in the space of the batch's node.</param>
    /// <param name="Size">Along the sprite's own sides, before it is turned.</param>
    /// <param name="Rotation">Quarter turns to the left.</param>
    /// <param name="Index">The decal's quad, which <see cref="Create"/> chooses.</param>
    public readonly record struct Decal(Vector3 Position, Vector2 Size, Color Color, int SpriteIndex, int Rotation, int Index = 0)
    {
        public override string ToString() => $"index-> {Index}position-> {Position}alpha-> {Color.A}";
    }

    // In the order of the corners of a sprite's mesh.
    static readonly Vector2[] Corners = [new(-0.5f, -0.5f), new(0.5f, -0.5f), new(0.5f, 0.5f), new(-0.5f, 0.5f)];

    IReadOnlyList<Sprite> sprites = [];
    Mesh batch = new();
    int quadIndex;

    public override bool IsSolid => false;

    int QuadsAmount => batch.Vertices.Length / Corners.Length;

    /// <param name="sprites">All from one sheet.</param>
    public void Init(int maxAmount, IReadOnlyList<Sprite> sprites)
    {
        this.sprites = sprites;
        Lighting = Lighting.PerPixel;
        var corners = maxAmount * Corners.Length;
        var quad = sprites[0].Mesh;
        batch = new()
        {
            Vertices = new Vector3[corners],
            Uvs = new Vector2[corners],
            Colors = new Color32[corners],
            Indices = [.. Enumerable.Range(0, maxAmount).SelectMany(IndicesOf)],
            Submeshes = [new(0, maxAmount * quad.Indices.Length, quad.Submeshes[0].Material)],
        };

        IEnumerable<ushort> IndicesOf(int slot) => quad.Indices.Select(corner => (ushort)(slot * Corners.Length + corner));
    }

    /// <returns>The decal with its quad and its final size.</returns>
    public Decal Create(Decal decal, float sizeMod = 1f)
    {
        decal = decal with { Index = quadIndex, Size = decal.Size * sizeMod };
        quadIndex = (quadIndex + 1) % QuadsAmount;

        var first = decal.Index * Corners.Length;
        for (var i = 0; i < Corners.Length; i++)
            batch.Vertices[first + i] = decal.Position + (Corners[i] * decal.Size).Turned(90f * decal.Rotation).WithZ(0f);
        sprites[decal.SpriteIndex].Mesh.Uvs!.CopyTo(batch.Uvs!, first);
        Mesh = batch;
        return Tint(decal);
    }

    public Decal Reduce(Decal decal, float amount) =>
        Tint(decal with { Color = decal.Color with { A = decal.Color.A - amount } });

    public void Remove(Decal decal)
    {
        Array.Clear(batch.Vertices, decal.Index * Corners.Length, Corners.Length);
        batch.Changed();
    }

    Decal Tint(Decal decal)
    {
        Array.Fill(batch.Colors!, (Color32)decal.Color, decal.Index * Corners.Length, Corners.Length);
        batch.Changed();
        return decal;
    }
}
