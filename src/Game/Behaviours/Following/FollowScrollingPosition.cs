namespace Quarn.Behaviours;

/// <summary>Moves the sun or far scenery along as the place scrolls, so that it seems to pass more slowly.</summary>
public sealed class FollowScrollingPosition : Component, ILateUpdate
{
    const float SunYOffset = -4.44f;
    const float HurriedUnitsPerSecond = 40f;

    /// <summary>The local x while the camera is at the left and at the right end of the place.</summary>
    [Authored] public float MinPosX, MaxPosX;

    /// <summary>The same while the place scrolls in its alternative area.</summary>
    [Authored] public float AltScrollAreaMinPosX, AltScrollAreaMaxPosX;

    /// <summary>
    /// The stretches of x, each from its left to its right end, that no tall scenery hides. With them it stays in the one nearest
    /// to the middle of the view, and hurries across what lies between them.
    /// </summary>
    [Authored] public IReadOnlyList<Vector2> Gaps = [];

    /// <summary>It rises and sinks with the camera, instead of by <see cref="HeightCurve"/>.</summary>
    [Authored] public bool FollowBackgroundY;

    /// <summary>What is added to its y, over the share of the place that has been scrolled.</summary>
    [Authored] public Curve HeightCurve = new();

    /// <summary>When it follows the camera's height, it keeps the usual place of the sky's hub instead of its own y.</summary>
    [Authored] public bool IsSun;

    float restingY;

    protected override void Created() => restingY = Node.LocalY;

    // After the scrolling, or it would trail the camera by a step.
    protected override int StepOrder => StepOrders.AfterDepth;

    public void LateUpdate(float dt)
    {
        if (ScrollingBackground.GetInstance() is not { IsShaking: false } background) return;

        var (share, left, right) = background.ShouldUseAlternativeAreas
            ? (background.GetAltAreaScrolledPercentage(), AltScrollAreaMinPosX, AltScrollAreaMaxPosX)
            : (background.GetDefaultAreaScrolledPercentage(), MinPosX, MaxPosX);
        var y = FollowBackgroundY
            ? (IsSun ? SunYOffset : restingY) + background.GetCameraPosYFromCurve()
            : restingY + HeightCurve.Evaluate(share);
        Node.LocalXY = new(Gaps.Count == 0 ? Maths.Lerp(left, right, share) : FollowIn(background.View.Center.X, dt), y);
    }

    float FollowIn(float middle, float dt)
    {
        var nearest = float.PositiveInfinity;
        for (var i = 0; i < Gaps.Count; i++)
        {
            var spot = Math.Clamp(middle, Gaps[i].X, Gaps[i].Y);
            if (MathF.Abs(spot - middle) < MathF.Abs(nearest - middle)) nearest = spot;
        }
        return Place.IsSettling ? nearest : Maths.MoveTowards(Node.LocalX, nearest, HurriedUnitsPerSecond * dt);
    }
}
