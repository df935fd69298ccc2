namespace Quarn.Locations;

/// <summary>A board or easel that fingers paint on. It keeps its picture, and copies it into each new frame.</summary>
public sealed partial class DrawSurface : ComponentContainer, IUpdate
{
    const int SprayOffsets = 1000;

    [Authored] public BrushSettings[] Brushes = [];

    /// <summary>The grain of a spray: higher is finer.</summary>
    [Authored] public float PerlinMagnitude = 0.1f;

    /// <summary>The blank surface, and what a sponge paints with.</summary>
    [Authored] public Color32 CanvasColor = new(255, 255, 255);

    [Authored] public Color32 PaintColor = new(255, 0, 0);

    /// <summary>The seconds between two refreshes, at which drips run on and paint may go over paint.</summary>
    [Authored] public float Latency = 0.035f;

    /// <summary>Pixels to a world unit.</summary>
    [Authored] public float ResolutionScaler = 50f;

    /// <summary>The upright box that can be painted.</summary>
    [Authored] public CollisionArea TextureSizeArea = null!;

    /// <summary>Hands out things with a <see cref="DrawSurfacePrintout"/>.</summary>
    [Authored] public Item? FrameSpawner;

    readonly Dictionary<int, Vector2> lastSampleOfFinger = [];
    PaintCanvas canvas = null!;
    bool prevInsideDrawArea; // Shared by all fingers.
    bool hasPicture;
    float timeLastUpdated = -1f;

    /// <summary>The surfaces of the open place that have started.</summary>
    public static List<DrawSurface> AllDrawSurfaces => Game.State<List<DrawSurface>>();

    /// <summary>The brush of <see cref="Brushes"/> that fingers paint with.</summary>
    public int CurrentBrushIndex { get; set; }

    /// <summary>The size step of every brush and sponge that works on this surface.</summary>
    public int CurrentSizeIndex { get; set; }

    public Texture CurrentTexture { get; private set; } = null!;

    /// <summary>Equal for equal pictures.</summary>
    [Reported] public uint Fingerprint => PixelBytes.Fingerprint(CurrentTexture.Bytes);

    [Reported] public bool IsBlank => Array.TrueForAll(CurrentTexture.Pixels, pixel => pixel == CanvasColor);

    BrushSettings FingerBrush => Brushes[CurrentBrushIndex];

    public int GetWidthInPixels() => (int)(TextureSizeArea.GetWorldWidth() * ResolutionScaler);

    public int GetHeightInPixels() => (int)(TextureSizeArea.GetWorldHeight() * ResolutionScaler);

    public void ClearImage() => CurrentTexture.Fill(CanvasColor);

    /// <summary>Paints one sample of a stroke.</summary>
    /// <param name="area">A tool's shape, which need only overlap the surface; without one the point must be inside.</param>
    /// <param name="forceNoLine">Only notes where the stroke begins.</param>
    public void TouchPaint(
        BrushSettings brush, Vector2 worldPoint, Color32 color, Touch touch, CollisionArea? area = null, bool forceNoLine = false)
    {
        if (touch.Phase == TouchPhase.Stationary && !brush.ConstantDraw && !forceNoLine) return;

        var paper = TextureSizeArea.WorldRect;
        var sample = (worldPoint - paper.Min) / paper.Size * new Vector2(CurrentTexture.Width, CurrentTexture.Height);
        var previous = lastSampleOfFinger.GetValueOrDefault(touch.Finger, sample);
        lastSampleOfFinger[touch.Finger] = sample;

        var isInside = Covers(worldPoint, area);
        if (forceNoLine || !(isInside || prevInsideDrawArea)) return;

        var continuesStroke = touch.Phase is TouchPhase.Moved or TouchPhase.Ended;
        if (continuesStroke && brush.ConnectDrawnBrushes) DrawLine(brush, color, previous, sample);
        else DrawBrush(brush, color, sample);
        prevInsideDrawArea = isInside;
    }

    /// <summary>A tool is carried over the surface. Without paint it wipes.</summary>
    public void Rub(BrushSettings brush, Vector2 worldPoint, Touch touch, Color32? paint, bool forceNoLine)
    {
        if (Covers(worldPoint, brush.Area)) brush.PlaySounds(touch.Phase, Node);
        TouchPaint(brush, worldPoint, paint ?? CanvasColor, touch, brush.Area, forceNoLine);
    }

    /// <summary>Stamps the brush at a point in pixels.</summary>
    public void DrawBrush(BrushSettings brush, Color32 color, Vector2 at)
    {
        var tip = brush.TipOn(this);
        canvas.Stamp(tip, color, at);
        if (tip.Size.CanDrip) MaybeDrip(at, tip.Width);
    }

    /// <summary>Goes on with a stroke whose start is stamped. The band always blends as the finger's brush does.</summary>
    public void DrawLine(BrushSettings brush, Color32 color, Vector2 start, Vector2 end)
    {
        DrawBrush(brush, color, end);
        var tip = brush.TipOn(this);
        canvas.Sweep(tip, FingerBrush.TipOn(this).InkOf(color), start, end);
        if (DebugMode) ExplainDebugPixel(tip.BandBetween(start, end));
    }

    public void Update(float dt)
    {
        if (Game.Time.Now - timeLastUpdated <= Latency) return;

        RunDrips();
        canvas.Refresh(Game.Random.Range(0, SprayOffsets));
        timeLastUpdated = Game.Time.Now;
    }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableDrawSurface();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (TextureSizeArea is not { TestType: AreaTestType.Box }) complain("A DrawSurface needs a box as its TextureSizeArea.");
        if (Brushes is []) complain("The DrawSurface has no Brushes.");
    }

    /// <summary>A copy of the picture; empty while the surface has neither started nor loaded one.</summary>
    internal byte[] SavePicture() => hasPicture ? CurrentTexture.Bytes.ToArray() : [];

    /// <summary>Bytes of another size, from before content changed the surface, leave it fresh.</summary>
    internal void LoadPicture(byte[] pixels)
    {
        if (pixels.Length != CurrentTexture.Bytes.Length) return;

        pixels.CopyTo(CurrentTexture.Bytes);
        CurrentTexture.Changed();
        hasPicture = true;
    }

    protected override void Created()
    {
        base.Created();
        CurrentTexture = new(GetWidthInPixels(), GetHeightInPixels());
        canvas = new(CurrentTexture, PerlinMagnitude);
        Node.Need<SpriteRenderer>().Sprite = new(CurrentTexture, TextureSizeArea.LocalRect);
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        var parser = Node.Need<TouchInputParser>();
        parser.OnPick += PaintWithFinger;
        parser.OnHold += PaintWithFinger;
        parser.OnMove += PaintWithFinger;
        parser.OnRelease += PaintWithFinger;
        FrameSpawner?.SpawnerComponent.OnSpawnedItem += OnSpawnedFrame;
    }

    protected override void Start()
    {
        base.Start();
        AllDrawSurfaces.Add(this);
        if (!hasPicture) PaintFirstPicture();
        hasPicture = true;
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        var parser = Node.Need<TouchInputParser>();
        parser.OnPick -= PaintWithFinger;
        parser.OnHold -= PaintWithFinger;
        parser.OnMove -= PaintWithFinger;
        parser.OnRelease -= PaintWithFinger;
        FrameSpawner?.SpawnerComponent.OnSpawnedItem -= OnSpawnedFrame;
    }

    protected override void Removed()
    {
        base.Removed();
        AllDrawSurfaces.Remove(this);
    }

    bool Covers(Vector2 worldPoint, CollisionArea? area) =>
        area is null ? TextureSizeArea.Contains(worldPoint) : TextureSizeArea.Touches(area);

    void PaintWithFinger(Touch touch, bool insideTouchArea)
    {
        FingerBrush.PlaySounds(touch.Phase, Node);
        TouchPaint(FingerBrush, Game.MainCamera!.ScreenToWorld(touch.Position), PaintColor, touch);
    }

    void OnSpawnedFrame(Item frame) => frame.Node.GetInChildren<DrawSurfacePrintout>()?.AssignTexture(CurrentTexture);
}
