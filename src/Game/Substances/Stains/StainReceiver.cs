using static Quarn.Substances.Decals;

namespace Quarn.Substances;

/// <summary>Keeps and draws the stains of one surface, and lets them be scrubbed away.</summary>
public sealed class StainReceiver : VornComponent
{
    const float AlphaPerScrub = 0.06f;
    const float FaintestAlpha = 0.05f;

    [Authored] public bool Enabled = true;
    [Authored] public int MaxStains = 20;
    [Authored] public float StainSize = 1f;

    /// <summary>The node at whose depth the stains lie, if not the owner.</summary>
    [Authored] public Node? StainDepthTransform;

    Decals decals = null!;

    public static ListView<StainReceiver> AllStainReceivers => new(Live);

    /// <summary>Oldest first.</summary>
    public List<Decal> PlacedDecals { get; } = [];

    [Reported] public int StainCount => PlacedDecals.Count;

    /// <summary>The stains' depth, in the owner's space.</summary>
    public float Depth => (StainDepthTransform ?? Node).Z - Node.Z;

    static List<StainReceiver> Live => Game.State<List<StainReceiver>>();

    public void Enable()
    {
        if (Enabled) Live.Add(this);
    }

    /// <summary>Draws the stains that were loaded, at the size that they were saved with.</summary>
    public void Start()
    {
        if (!Enabled) return;

        var sprites = StainSettings.Instance.DefaultSprites;
        decals = Node.Add<Decals>();
        decals.Init(MaxStains, sprites);

        var loaded = PlacedDecals.FindAll(stain => stain.SpriteIndex >= 0 && stain.SpriteIndex < sprites.Length);
        PlacedDecals.Clear();
        foreach (var stain in loaded) Place(stain with { Position = stain.Position with { Z = Depth } }, sizeMod: 1f);
    }

    public void Disable() => Live.Remove(this);

    public void AddStain(Decal stain)
    {
        if (Enabled) Place(stain, StainSize);
    }

    /// <returns>Whether there was a stain to scrub.</returns>
    public bool Scrub(CollisionArea scrubArea)
    {
        var hasScrubbed = false;
        for (var i = PlacedDecals.Count - 1; i >= 0; i--)
        {
            if (!scrubArea.Contains(Node.PointToWorld(PlacedDecals[i].Position.XY))) continue;

            hasScrubbed = true;
            PlacedDecals[i] = decals.Reduce(PlacedDecals[i], AlphaPerScrub);
            if (PlacedDecals[i].Color.A > FaintestAlpha) continue;

            decals.Remove(PlacedDecals[i]);
            PlacedDecals.RemoveAt(i);
        }
        return hasScrubbed;
    }

    void Place(Decal stain, float sizeMod)
    {
        var placed = decals.Create(stain, sizeMod);
        for (var i = PlacedDecals.Count - 1; i >= 0; i--)
            if (PlacedDecals[i].Index == placed.Index) PlacedDecals.RemoveAt(i);
        PlacedDecals.Add(placed);
    }
}
