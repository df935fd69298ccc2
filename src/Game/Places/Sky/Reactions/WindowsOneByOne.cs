/*
 * Start gathers the mesh's night-only triangles into windows, gives each a random point of the
 * dusk to light up, and swaps in a copy of the mesh. Show writes the vertex colours of that copy,
 * and Update calls it when Sun.DayToNight has changed. Without night-only triangles there is no
 * copy, and Update does nothing.
 */
namespace Quarn.Places;

/// <summary>Lights the windows of the drawing on its node one by one at dusk, and puts them out likewise at dawn.</summary>
/// <remarks>A window is any cluster of night-only shapes, so a whole skyline needs no node for each.</remarks>
public sealed class WindowsOneByOne : Component, IUpdate
{
    const float WidestBar = 0.1f; // Panes that are nearer than this belong to one window.
    const float EarliestDayToNight = 0.45f;
    const float LatestDayToNight = 0.98f;

    readonly List<Window> windows = [];
    Mesh? mesh;
    Color32[] litColors = [];
    float shownDayToNight;

    [Reported] public int LitWindows { get; private set; }

    protected override void Start()
    {
        var renderer = Node.Need<Renderer>();
        if (renderer.Mesh is not { Roles: { } roles, Colors: { } colors } shared) return;

        for (var i = 0; i < shared.Indices.Length; i += 3)
            if (roles[shared.Indices[i]].IsNightOnly) AddTriangle(shared, shared.Indices.AsSpan(i, 3));
        if (windows.Count == 0) return;

        // Both ends lie between 0 and 1, so full day is all dark and full night all lit. A window
        // with 0.6 lights once dusk reaches 0.6, and goes out when dawn falls below it.
        foreach (var window in windows) window.LitFrom = Game.Random.Range(EarliestDayToNight, LatestDayToNight);
        // Show relights windows from these colours, so it must write to the copy alone.
        litColors = colors;
        renderer.Mesh = mesh = shared.Copy();
        Show(mesh);
    }

    public void Update(float dt)
    {
        if (mesh is not null && shownDayToNight != Sun.DayToNight) Show(mesh);
    }

    void AddTriangle(Mesh from, ReadOnlySpan<ushort> corners)
    {
        var added = new Window { Box = Rect.Around(from.Vertices[corners[0]].XY, Vector2.Zero), Vertices = [.. corners] };
        foreach (var corner in corners) added.Box = added.Box.Including(Rect.Around(from.Vertices[corner].XY, new(WidestBar)));

        // A triangle that bridges windows A and B joins them: B takes it in and is removed, then A
        // takes in B. Going backwards, a removal does not shift those still to be visited.
        for (var i = windows.Count - 1; i >= 0; i--)
        {
            var near = windows[i];
            if (!near.Box.Overlaps(added.Box)) continue;

            near.Box = near.Box.Including(added.Box);
            near.Vertices.AddRange(added.Vertices);
            added = near;
            windows.RemoveAt(i);
        }
        windows.Add(added);
    }

    void Show(Mesh own)
    {
        shownDayToNight = Sun.DayToNight;
        foreach (var window in windows)
        {
            var isLit = shownDayToNight >= window.LitFrom;
            if (isLit == window.IsLit) continue;

            LitWindows += isLit ? 1 : window.IsLit is null ? 0 : -1;
            window.IsLit = isLit;
            foreach (var vertex in window.Vertices) own.Colors![vertex] = isLit ? litColors[vertex] : default;
            own.Changed();
        }
    }

    sealed class Window
    {
        public Rect Box;
        public List<ushort> Vertices = [];
        public float LitFrom;
        /// <summary>
        /// Null until the first Show, which therefore writes every window but subtracts nothing for
        /// the dark ones.
        /// </summary>
        public bool? IsLit;
    }
}
