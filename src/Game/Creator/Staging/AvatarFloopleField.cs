/*
 * Fills the screen with a staggered grid of faces once, in Start, and afterwards only moves the
 * parent node and scales the faces. Update drifts the node by a remainder of the pitch that Start
 * measured. DoWave only sets the two end points and the flag; Update then carries the wave along
 * until it arrives.
 */
namespace Quarn.Creator;

/// <summary>The wallpaper of little faces. It drifts, and a wave runs across it whenever the screen changes.</summary>
public sealed class AvatarFloopleField : Component, IUpdate
{
    const float WaveSize = 5f, WaveSpeed = 24f, WaveScale = 1.2f;

    static readonly Vector2 Spacing = new(1.52f, 0.84f);
    static readonly Vector2 ScrollVelocity = new Vector2(1.618034f, -1f).Normalized * 0.3f;
    static readonly Vector2 WaveDirection = new Vector2(1.513f, -2.318f).Normalized;

    [Authored] public Template FloopleFaceTemplate = null!;

    Vector2 pitch;
    Vector2 wavePoint, waveTarget;

    public bool IsWaveInProgress { get; private set; }

    public void DoWave()
    {
        // A wave that is under way runs to its end, and a second call meanwhile does nothing.
        if (IsWaveInProgress) return;

        var screen = AvatarInterfaceManager.ScreenWorldRect;
        // Starting and ending a full WaveSize outside the corners keeps the faces there from
        // jumping in scale.
        wavePoint = new Vector2(screen.Min.X, screen.Max.Y) - WaveDirection * WaveSize;
        waveTarget = screen.BottomRight + WaveDirection * WaveSize;
        IsWaveInProgress = true;
    }

    public void Update(float dt)
    {
        // The pattern repeats after one column and two rows, so the jump back is not seen.
        var drifted = Node.LocalXY + ScrollVelocity * dt;
        // The remainder keeps its sign, so X stays from 0 up to one column and Y from 0 down to
        // two rows. The spare column and rows in Start cover that shift.
        Node.LocalXY = new(drifted.X % pitch.X, drifted.Y % (2f * pitch.Y));
        if (IsWaveInProgress) UpdateWave(dt);
    }

    protected override void Start()
    {
        var height = AvatarInterfaceManager.ScreenWorldRect.Height;
        Vector2 screen = new(height * Screen.WidestAspect, height);
        pitch = FloopleFaceTemplate.Root.Need<SvgMeshInterface>().Drawing!.GetMesh().Bounds.Size.XY + Spacing;
        for (var row = -2; row < MathF.Ceiling(screen.Y / pitch.Y) + 2; row++)
            for (var column = -1; column < MathF.Ceiling(screen.X / pitch.X) + 1; column++)
            {
                var place = new Vector2(row % 2 == 0 ? column + 0.5f : column, row);
                FloopleFaceTemplate.Instantiate(Node).LocalXY = place * pitch - screen / 2f;
            }
    }

    void UpdateWave(float dt)
    {
        var way = waveTarget - wavePoint;
        // On the last step the flag falls first, which makes every nearness 0 and puts all faces
        // back to scale 1.
        IsWaveInProgress = way.Length() > WaveSpeed * dt;
        wavePoint += way.Normalized * WaveSpeed * dt;
        foreach (var face in Node.Children)
        {
            var distance = MathF.Abs(Vector2.Dot(face.Position2D - wavePoint, WaveDirection));
            // Fades from 1 on the wave's line to 0 at WaveSize. At distance 2.5 it is 0.5, which
            // the smoothing keeps, so the scale is 1.1.
            var nearness = IsWaveInProgress ? Maths.Clamp01(1f - distance / WaveSize) : 0f;
            face.LocalScaleXY = new(float.Lerp(1f, WaveScale, nearness * nearness * (3f - 2f * nearness)));
        }
    }
}
