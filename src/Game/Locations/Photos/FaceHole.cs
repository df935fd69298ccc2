namespace Quarn.Locations;

/// <summary>A hole in a painted board. It moves the seat behind it until the face of any sitter looks through.</summary>
public sealed class FaceHole : Component, IUpdate
{
    const float Speed = 10f;
    const float NearEnough = 0.005f;

    /// <summary>A face's middle, from the pivot of its head.</summary>
    static readonly Vector2 Face = new(0.07f, 0.6f);

    [Authored] public WorldSurface Seat = null!;

    Vector2 restingPlace;

    protected override void Created() => restingPlace = Seat.Node.LocalXY;

    public void Update(float dt)
    {
        var way = Seat.Node.GetInChildren<Character>() is { } sitter
            ? Node.Position2D - sitter.FrontHairSpot.Node.Parent!.PointToWorld(Face)
            : restingPlace - Seat.Node.LocalXY;
        if (way.Length() > NearEnough) Seat.Node.LocalXY += way * Speed * dt;
    }
}
