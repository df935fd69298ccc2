namespace Quarn.Behaviours;

/// <summary>Lets the prop on its node react now and then, as if it had been tapped.</summary>
public sealed class AutomaticStatelessTap : Component, IUpdate
{
    /// <summary>The least and the most seconds between two taps.</summary>
    [Authored] public Vector2 Interval;

    EffectObject prop = null!;
    float untilNextTap;

    public void Update(float dt)
    {
        untilNextTap -= dt;
        if (untilNextTap > 0f) return;

        DrawInterval();
        prop.StatelessTappable.OnTap();
    }

    protected override void Created()
    {
        prop = Node.Need<EffectObject>();
        DrawInterval();
    }

    void DrawInterval() => untilNextTap = Game.Random.Range(Interval.X, Interval.Y);
}
