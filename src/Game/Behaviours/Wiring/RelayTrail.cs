namespace Quarn.Behaviours;

/// <summary>The relays that one tap has passed so far. None passes the same tap on twice, so no ring of wires can loop.</summary>
sealed class RelayTrail(Component relay, RelayTrail? before)
{
    readonly Component relay = relay;
    readonly RelayTrail? before = before;

    /// <summary>The trail of the relay that is firing; null when a finger is the cause.</summary>
    static RelayTrail? Firing { get => Game.State<Shared>().Firing; set => Game.State<Shared>().Firing = value; }

    /// <summary>The trail with which a relay passes on what it has just heard; null if that is its own echo.</summary>
    public static RelayTrail? Through(Component relay)
    {
        for (var trail = Firing; trail is not null; trail = trail.before)
            if (trail.relay == relay) return null;
        return new(relay, Firing);
    }

    /// <summary>Whether the tap came by way of an earlier relay on this node.</summary>
    public bool CameFrom(Node node) => before is not null && (before.relay.Node == node || before.CameFrom(node));

    /// <summary>Until the result is disposed, relays that are triggered continue this trail.</summary>
    public Scope Fire()
    {
        var outer = Firing;
        Firing = this;
        return new(outer);
    }

    public readonly struct Scope(RelayTrail? outer) : IDisposable
    {
        public void Dispose() => Firing = outer;
    }

    sealed class Shared
    {
        public RelayTrail? Firing;
    }
}
