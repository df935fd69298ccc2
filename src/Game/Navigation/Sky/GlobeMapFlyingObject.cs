namespace Quarn.Navigation;

/// <summary>Travels round the globe from district to district, bobbing: a bird, a balloon, an aeroplane.</summary>
public sealed class GlobeMapFlyingObject : Component, IUpdate
{
    public enum Direction { None = 0, Left = 1, Right = 2, Random = 3 }

    [Authored] public Direction FlightDirection;

    /// <summary>
    /// The direction of flight in which the drawing is mirrored: Left for one that faces right, Right for one that faces left.
    /// </summary>
    [Authored] public Direction MirrorOnMoveDirection;

    /// <summary>World units a second.</summary>
    [Authored] public float Speed = 1f;

    /// <summary>Tenths of a radian a second.</summary>
    [Authored] public float BobFrequency;

    /// <summary>Tenths of a world unit.</summary>
    [Authored] public float BobStrength;

    const float BobUnit = 0.1f;

    GlobeMapDistrictManager map = null!;
    int districtIndex;
    float xInDistrict;
    float height;
    float bobPhase;

    static float RandomSign => Game.Random.Value < 0.5f ? -1f : 1f;

    protected override void Created()
    {
        map = Node.Root.Need<GlobeMapDistrictManager>();
        height = Node.LocalY;
        Speed *= FlightDirection switch { Direction.Left => -1f, Direction.Random => RandomSign, _ => 1f };

        var width = MathF.Abs(Node.LocalScaleX);
        Node.LocalScaleX = MirrorOnMoveDirection switch
        {
            Direction.Left => MathF.CopySign(width, Speed),
            Direction.Right => MathF.CopySign(width, -Speed),
            Direction.Random => width * RandomSign,
            _ => Node.LocalScaleX,
        };
    }

    protected override void TurnedOn()
    {
        districtIndex = 0;
        xInDistrict = Game.Random.Value * map.Districts.Count * GlobeDistrict.Width;
        bobPhase = Game.Random.Range(0f, MathF.Tau);
    }

    public void Update(float dt)
    {
        xInDistrict += Speed * dt;
        var districtsOn = (int)MathF.Round(xInDistrict / GlobeDistrict.Width);
        xInDistrict -= districtsOn * GlobeDistrict.Width;
        districtIndex = map.Loop.Unlooped(districtIndex + districtsOn);

        Node.X = map.Districts[districtIndex].X + xInDistrict;
        Node.LocalY = height + MathF.Sin(bobPhase + Game.Time.SinceSceneLoad * BobFrequency * BobUnit) * BobStrength * BobUnit;
    }
}
