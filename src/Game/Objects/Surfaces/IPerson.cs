namespace Quarn.Objects;

public enum AgeSetting { None, Baby, Kid, Adult, Old }

/// <summary>What surfaces ask of a <see cref="PlaysetObject"/> that is a person.</summary>
public interface IPerson : ILandsOnFeet
{
    AgeSetting Age { get; }

    /// <summary>With hair and hat.</summary>
    Node Head { get; }

    Node Face { get; }

    void SitReact(WorldSurface seat, bool react);

    /// <summary>Hides these legs behind the surface and shows the others.</summary>
    void HideLegs(DirectionX legs);

    /// <summary>Raises these arms and lowers the others. An arm whose hand holds something stays as it is.</summary>
    void RaiseArms(DirectionX arms);

    /// <summary>
    /// Sorts back hair, back clothes and raised arms that hold nothing behind a part of the surface.
    /// Without a part, all of them sort with the body again.
    /// </summary>
    void SortBehind(Node? part);

    /// <summary>Called while the surface is dragged, so that things in the person's hands can react.</summary>
    void PublicOnMove(Touch touch);

    void PublicOnHold(Touch touch);

    void PublicOnRelease();
}
