namespace Quarn.Navigation;

/// <summary>A district as it stands on the map, with all that differs from one to the next.</summary>
public sealed class GlobeDistrict : Component
{
    public const float Width = 41.2f;

    [Authored] public Color SkyColorDayTop = Color.White;
    [Authored] public Color SkyColorDayBottom = Color.White;
    [Authored] public Color SkyColorNightTop = Color.Black;
    [Authored] public Color SkyColorNightBottom = Color.Black;

    /// <summary>The light at night.</summary>
    [Authored] public Color SceneLightingMin = Color.White;

    /// <summary>The light by day.</summary>
    [Authored] public Color SceneLightingMax = Color.White;

    /// <summary>The colours of the district's ground, which the district to its left blends into.</summary>
    [Authored] public Color LeftBlendColorFill = Color.White;

    [Authored] public Color LeftBlendColorOutline = Color.White;

    [Authored] public float StarfieldAlphaMod = 1f;
    [Authored] public float AuroraAlphaMod;

    /// <summary>Shooting stars a second, at night.</summary>
    [Authored] public float ShootingStarChance = 0.033f;

    /// <summary>The camera's world x.</summary>
    [Authored] public float CameraPan;

    /// <summary>Added to the camera's size.</summary>
    [Authored] public float CameraZoomOffset;

    const float ParkingX = 20f * Width;

    List<Squash> squashes = [];
    int nextSquash;

    public District Data { get; private set; } = null!;

    public Ambience? Ambience { get; private set; }

    public bool IsShown => Node.Active;

    /// <summary>The world x of the district's middle; far out of view while it is parked.</summary>
    public float X => IsShown ? Node.X : ParkingX;

    /// <summary>A movement that the district's objects feel in each step, on top of the map's.</summary>
    public float Jolt { get; set; }

    public SkyTones SkyAt(float dayToNight) =>
        SkyTones.Lerp(new(SkyColorDayTop, SkyColorDayBottom), new(SkyColorNightTop, SkyColorNightBottom), dayToNight);

    /// <summary>One house bounces on each beat, in turn.</summary>
    public void Beat()
    {
        if (squashes.Count > 0) squashes[nextSquash++ % squashes.Count].DoSquash();
    }

    /// <summary>Colours the ground, blending it into the next district's at the right edge.</summary>
    public void SetColors(GlobeDistrict next)
    {
        var areas = Node.GetAllInChildren<DistrictBlendArea>(includeInactive: true);
        foreach (var area in areas) area.ResetMesh(ColorFor(area));
        foreach (var area in areas) area.RecalculateBlending(next.ColorFor(area));
    }

    /// <summary>Call it once the plots are filled.</summary>
    internal void Init(District data)
    {
        Data = data;
        Ambience = Node.GetInChildren<Ambience>();
        squashes = [.. Node.GetAllInChildren<MapLocation>().SelectMany(house => house.Node.GetAllInChildren<Squash>(true))];
    }

    internal void Show(float xOnStrip)
    {
        Node.LocalX = xOnStrip;
        Node.Active = true;
    }

    internal void Park() => Node.Active = false;

    Color ColorFor(DistrictBlendArea area) => area.IsOutline ? LeftBlendColorOutline : LeftBlendColorFill;
}
