namespace Quarn.Substances;

// What content may set.
public sealed partial class LiquidContainer : IChecksContent
{
    [Authored] public bool Enabled;
    [Authored] public Liquid LiquidComponent = new();

    /// <summary>Drinking and pouring leave the holder full.</summary>
    [Authored] public bool Infinite;

    /// <summary>Emptied, the holder is full again at the next visit, as its template fills it.</summary>
    [Authored] public bool ComesBackFull;

    [Authored] public bool Unfillable;
    [Authored] public bool Drinkable = true;
    [Authored] public bool CanFillOthers;
    [Authored] public bool ShowParticles = true;

    /// <summary>The holder's tilt while it pours, in degrees: positive for a spout on the left.</summary>
    [Authored] public float FillAngle = 45f;

    /// <summary>Draws the liquid, in white: the liquid's colour multiplies it.</summary>
    [Authored] public Renderer? MeshComponent;

    /// <summary>The straw or the slice of lemon, gone with the first drink.</summary>
    [Authored] public Node? DefaultLiquidAttachment;

    /// <summary>The opening, which taps and spouts must touch.</summary>
    [Authored] public CollisionArea? MouthDetectionArea;

    /// <summary>Where the holder pours to. These must not turn with the drawing, or tilting would end the contact.</summary>
    [Authored] public CollisionArea? PouringArea, PouringAreaMirrored;

    /// <summary>The point of the drawing that the drops fall from.</summary>
    [Authored] public Node? SpoutTransform;

    /// <summary>Dipped into water, the holder catches one of the creatures that live there.</summary>
    [Authored] public bool CanFish;

    [Authored] public Node? FishedItemPosition;
    [Authored] public ComponentContainer? FishedItemParent;

    public void CheckContent(Action<string> complain)
    {
        if (CanFillOthers && PouringArea is null) complain("This is marked as CanFillOthers but is missing a PouringArea");
        else if (CanFillOthers && PouringAreaMirrored is null)
            complain("This is marked as CanFillOthers but is missing a MirroredPouringArea");
        if (CanFish && FishedItemParent is null) complain("This is missing it's Fished Item Parent!");
    }
}
