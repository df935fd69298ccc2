namespace Quarn.Objects;

/// <summary>A rink, beside a surface of the type Ice. The things on it move themselves, by their <see cref="Sliding"/>.</summary>
public sealed class IceSurface : Component, IChecksContent
{
    const float StopSoundPitch = 1.1f;

    /// <summary>Obstacles on the ice, from which things bounce back.</summary>
    [Authored] public List<Collider> Colliders = [];

    /// <summary>The chips that a skater throws who stops while moving that way.</summary>
    [Authored] public Template? IceParticlesRight, IceParticlesLeft;

    [Authored] public List<SoundClip> IceSkateStopSounds = [];
    [Authored] public float IceSkateStopSoundVolume = 0.5f;

    public static bool SceneContainsIceSurface => Rinks.Count > 0;

    public SurfaceCollider Patch => field ??= Node.Need<WorldSurface>().SurfaceCollider;

    /// <summary>The things that are on the rink or falling to it.</summary>
    internal List<PlaysetObject> Things { get; } = [];

    static List<IceSurface> Rinks => Game.State<List<IceSurface>>();

    /// <summary>The rink on which a free thing stands.</summary>
    public static IceSurface? Under(PlaysetObject thing)
    {
        foreach (var rink in Rinks)
            if (rink.Patch.Bears(thing)) return rink;
        return null;
    }

    /// <summary>Where a fall to this point ends. It keeps clear of the back edge, along which a throw would be lost.</summary>
    public static Vector2 LandingPoint(PlaysetObject thing, SurfaceCollider ice, Vector2 point)
    {
        const float clearance = RinkEdges.Margin + 2f * RinkEdges.CornerLift;
        using var trial = new Trial(thing.Node);
        var landing = thing.StandingPlace(ice.Collider, point);
        thing.Node.Position2D = landing;
        var body = thing.UprightFootprint;
        var (front, back) = ice.SpanUnder(body);
        return landing with { Y = landing.Y + MathF.Max(MathF.Min(body.Min.Y, back - clearance), front) - body.Min.Y };
    }

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<WorldSurface>() is not { Type: SurfaceType.Ice, DepthSorting.SortingType: DepthSort.SortType.None })
            complain("A rink needs a WorldSurface of the Type Ice with the SortingType None: what is attached does not slide.");
    }

    /// <summary>Gives the pusher's motion to every pushable thing on ice within its range.</summary>
    internal static void TryPushingPushables(PlaysetObject pusher)
    {
        var push = pusher.Ice;
        var from = (push.IcePushTransform ?? pusher.Node).Position2D;
        foreach (var rink in Rinks)
        {
            foreach (var thing in rink.Things)
            {
                var offset = thing.Node.Position2D - from;
                if (thing == pusher || !thing.Ice.CanBePushedOnIce || offset.LengthSquared() > push.IcePushRange) continue;

                if (Vector2.Dot(push.Direction, offset) != 0f) thing.Ice.SetMovement(push.Direction, push.MoveVelocity);
            }
        }
    }

    internal void PlayStopEffect(PlaysetObject skater)
    {
        (skater.Ice.Direction.X > 0f ? IceParticlesRight : IceParticlesLeft)?.Instantiate(skater.Node);
        if (IceSkateStopSounds.Count == 0) return;

        var clip = Game.Random.Pick(IceSkateStopSounds);
        AudioManager.Play(AudioParams.Create(clip, skater.Node, IceSkateStopSoundVolume, pitch: StopSoundPitch));
    }

    protected override void TurnedOn() => Rinks.Add(this);

    protected override void TurnedOff()
    {
        Rinks.Remove(this);
        while (Things is [.., var last]) last.Ice.Stop();
    }
}
