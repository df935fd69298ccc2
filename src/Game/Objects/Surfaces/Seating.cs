namespace Quarn.Objects;

/// <summary>Who sits, sleeps or rides on a surface, and what that does to their limbs.</summary>
sealed class Seating(WorldSurface surface)
{
    ComponentContainer? occupant;
    PlaysetObject? sleeper;

    public IPerson? Person => occupant.OrNull() as IPerson;

    public bool PosesLimbs => surface.LegToHide != DirectionX.None || surface.ArmToRaise != DirectionX.None;

    /// <summary>Whether the surface has no room for another person. A sofa is never full.</summary>
    public bool IsTaken =>
        (IsForOne && occupant.Exists())
        || (surface.Type == SurfaceType.Bed && sleeper.Exists());

    Node? BackPart => surface.OverrideSortBehaviour?.Node;

    CollisionDetector? Vehicle => surface.OwnerItem is { Drag.Enabled: true } item ? item.WorldCollisionDetector : null;

    // Of the floors for people, a vehicle such as skis bears one, and a stage bears many.
    bool IsForOne =>
        PosesLimbs || surface.Type == SurfaceType.Chair || (surface.Type == SurfaceType.CharacterFloor && Vehicle is not null);

    bool HasPassengers =>
        surface.OwnerItem?.Node.GetInChildren<IPerson>() is not null || surface.AttachedThings.Any(IsPassenger);

    /// <summary>
    /// Takes the seat as soon as the thing is attached, so that two fingers cannot seat two people in the same step.
    /// </summary>
    public void Reserve(ComponentContainer thing)
    {
        if (thing is IPerson && (surface.SurfaceCollider.IsSeat || IsForOne)) occupant = thing;
    }

    public void Welcome(ComponentContainer thing)
    {
        if (thing is IPerson person)
        {
            Reserve(thing);
            if (surface.SurfaceCollider.IsSeat) person.SitReact(surface, surface.CharacterReact);
            if (surface.HasTag(Tag.RaiseArmOnAttachToSurface)) RaiseArm(person);
            if (PosesLimbs && !thing.Falling) Pose(person); // A loaded person does not fall, so no landing will pose it.
        }
        if (IsPassenger(thing)) Vehicle?.ModifyLayermask(false, false, Layers.ForbiddenWithCharacterAttached);

        if (surface.Type != SurfaceType.Bed || thing is not PlaysetObject sleepy) return;

        var withSnoring = !surface.HasTag(Tag.FarewellBed);
        sleepy.BedReact(surface.BedHeadSide, surface.CharacterReact, rotate: true, animateArms: true, withSnoring);
        sleeper = sleepy;
    }

    public void SeeOff(ComponentContainer thing)
    {
        if (sleeper == thing) sleeper = null;
        if (occupant == thing) occupant = null;
        if (IsPassenger(thing) && !HasPassengers) Vehicle?.ResetToOriginalLayermask();
        if (thing is not IPerson person) return;

        person.HideLegs(DirectionX.None);
        if (surface.ArmToRaise != DirectionX.None)
        {
            person.RaiseArms(DirectionX.None);
            person.SortBehind(null);
        }
    }

    /// <summary>A mirrored surface mirrors whoever is on it, so their sides need no swapping.</summary>
    public void Pose(IPerson person)
    {
        if (surface.LegToHide != DirectionX.None) person.HideLegs(surface.LegToHide);
        RaiseArm(person);
    }

    // Pets ride on a board, but on a tray they are carried like things.
    bool IsPassenger(ComponentContainer thing) =>
        thing is IPerson || (surface is ToggleableItemSurface && thing is Item { IsPet: true });

    void RaiseArm(IPerson person)
    {
        if (surface.ArmToRaise == DirectionX.None) return;

        person.RaiseArms(surface.ArmToRaise);
        person.SortBehind(BackPart);
    }
}
