namespace Quarn.Locations;

// Paint that runs down from a wet brush.
public sealed partial class DrawSurface
{
    const float DripEndsAt = 0.99f;

    [Authored] public BrushSettings DripBrush = new() { Diameter = 4 };

    /// <summary>The chance that one stamp of a brush that can drip does so.</summary>
    [Authored] public float DripChance = 0.1f;

    /// <summary>The longest drip, in pixels.</summary>
    [Authored] public int DripLength = 20;

    /// <summary>A drip runs for one over this many seconds.</summary>
    [Authored] public float DripSpeed = 1f;

    readonly Queue<Drip> drips = [];

    [Reported] public bool IsDripping => drips.Count > 0;

    void MaybeDrip(Vector2 stamp, int stampWidth)
    {
        var chance = Game.Random;
        if (chance.Value >= DripChance) return;

        var spread = stampWidth / 2 - DripBrush.TipOn(this).Width;
        for (var count = chance.Range(1, 3); count > 0; count--)
        {
            var (x, y) = ((int)stamp.X + (int)(chance.Range(-1f, 1f) * spread), (int)stamp.Y);
            drips.Enqueue(new(x, y, y - (int)(chance.Value * DripLength), Game.Time.Now, PaintColor));
        }
    }

    void RunDrips()
    {
        for (var count = drips.Count; count > 0; count--)
        {
            var drip = drips.Dequeue();
            var progress = (Game.Time.Now - drip.TimeStarted) * DripSpeed;
            DrawBrush(DripBrush, drip.Color, new(drip.X, (int)Maths.Lerp(drip.YStart, drip.YTarget, progress)));
            if (progress < DripEndsAt) drips.Enqueue(drip);
        }
    }

    readonly record struct Drip(int X, int YStart, int YTarget, float TimeStarted, Color32 Color);
}
