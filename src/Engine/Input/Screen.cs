namespace Quarn.Engine;

/// <summary>The screen as the game sees it: always 1080 high, as wide as the window was when its shape was last taken.</summary>
public sealed class Screen
{
    public const float WidestAspect = 2.165f;
    public const float NarrowestAspect = 4f / 3f;

    public float Height => 1080f;

    public float Width { get; private set; } = 1920f;

    public Vector2 Size => new(Width, Height);

    public float Aspect => Width / Height;

    /// <summary>What notches and bars take from the lower left and the upper right. A desktop has none.</summary>
    public (Vector2 LowerLeft, Vector2 UpperRight) SafeAreaInsets { get; set; }

    public Rect SafeArea => new(SafeAreaInsets.LowerLeft, Size - SafeAreaInsets.UpperRight);

    /// <summary>The real window, in pixels. Until its shape is taken the picture is scaled into it, with bars.</summary>
    public Vector2 WindowSize { get; set; } = new(1920f, 1080f);

    /// <summary>The part of the window that the picture fills, in pixels.</summary>
    public Rect Viewport => Rect.Around(WindowSize / 2f, Size * MathF.Min(WindowSize.X / Width, WindowSize.Y / Height));

    /// <summary>From window pixels, counted from the upper left, to screen units from the lower left.</summary>
    public Vector2 FromWindow(Vector2 pixel) =>
        (new Vector2(pixel.X, WindowSize.Y - pixel.Y) - Viewport.Min) / Viewport.Size * Size;

    /// <summary>Done at the beginning of each step, so that a scene sees no change within one.</summary>
    internal void TakeWindowShape()
    {
        if (WindowSize is { X: > 0f, Y: > 0f })
            Width = MathF.Round(Height * Math.Clamp(WindowSize.X / WindowSize.Y, NarrowestAspect, WidestAspect));
    }
}
