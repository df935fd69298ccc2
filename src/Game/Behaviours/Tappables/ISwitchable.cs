namespace Quarn.Behaviours;

/// <summary>A prop, item or piece of scenery with an on/off toggle, so that wires can start or end at it.</summary>
public interface ISwitchable
{
    Node Node { get; }

    bool IsSettling { get; }

    TappableObject Toggle { get; }
}
