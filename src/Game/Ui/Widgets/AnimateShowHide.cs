namespace Quarn.Ui;

/// <summary>Lets its node pop up and shrink away by its scale.</summary>
public class AnimateShowHide : Component, IUpdate
{
    const float MostLag = 0.05f;
    const float MostLead = 0.2f;

    /// <summary>The scale over the seconds since it was shown.</summary>
    [Authored] public Curve InCurve = new(new CurveKey(0f, 0f, 6f), new(0.22f, 1.1f), new(0.36f, 1f));

    /// <summary>Hiding takes one second divided by this.</summary>
    [Authored] public float OutSpeed = 5f;

    bool visibleCached;
    float lastSwitchTime;
    float scale;

    public bool ShouldBeVisible { get; set; }

    [Operation]
    public void Show() => ShouldBeVisible = true;

    [Operation]
    public void Hide() => ShouldBeVisible = false;

    public void SkipTransition()
    {
        lastSwitchTime = float.NegativeInfinity;
        visibleCached = ShouldBeVisible;
        scale = ShouldBeVisible ? 1f : 0f;
        Node.LocalScaleXY = new(scale);
    }

    public virtual void Update(float dt)
    {
        if (ShouldBeVisible != visibleCached) lastSwitchTime = Game.Time.Now;
        visibleCached = ShouldBeVisible;

        var before = scale;
        var hidden = Maths.Clamp01(MathF.Sqrt(1f - Maths.Clamp01(scale)) + dt * OutSpeed);
        scale = ShouldBeVisible ? InCurve.Evaluate(Game.Time.Now - lastSwitchTime) : 1f - hidden * hidden;

        // The width runs ahead of the height, which makes it look soft.
        Node.LocalScaleXY = new(scale + Math.Clamp(scale - before, -MostLag, MostLead), scale);
    }
}
