namespace Quarn.Benchmark;

/// <summary>Walks its thing in a small circle, so that it must be sorted and lit anew in every step.</summary>
sealed class Stroller : Component, IUpdate
{
    const float Radius = 0.5f;

    Vector2 middle;

    public void Update(float dt)
    {
        Node.Position2D = middle + new Vector2(Radius, 0f).Turned(Game.Time.Now * 180f + middle.X * 100f);
        Node.Need<ComponentContainer>().DepthSorting.Sort();
    }

    protected override void Start() => middle = Node.Position2D;
}
