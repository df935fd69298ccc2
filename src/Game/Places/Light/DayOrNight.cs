namespace Quarn.Places;

/// <summary>Shows some nodes only by day and others only at night. They change over at dusk and dawn.</summary>
public sealed class DayOrNight : Component, IUpdate
{
    [Authored] public List<Node> ByDay = [];
    [Authored] public List<Node> AtNight = [];

    bool showsNight;

    static bool IsDark => SceneLighting.Instance is { } lighting ? lighting.DayToNight > 0.5f : !Sun.IsDay;

    protected override void TurnedOn() => Show(IsDark);

    public void Update(float dt)
    {
        if (showsNight != IsDark) Show(IsDark);
    }

    void Show(bool night)
    {
        showsNight = night;
        foreach (var node in ByDay) node.Active = !night;
        foreach (var node in AtNight) node.Active = night;
    }
}
