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
        ((PosesLimbs || surface.Type == SurfaceType.Chair) && occupant.Exists())
        || (surface.Type == SurfaceType.Bed && sleeper.Exists());

    Node? BackPart => surface.OverrideSortBehaviour?.Node;

    CollisionDetector? Vehicle => surface.OwnerItem is { Drag.Enabled: true } item ? item.WorldCollisionDetector : null;

    /// <summary>
    /// Takes the seat as soon as the thing is attached, so that two fingers cannot seat two people in the same step.
    /// </summary>
    public void Reserve(ComponentContainer thing)
    {
        if (thing is IPerson && (surface.SurfaceCollider.IsSeat || PosesLimbs)) occupant = thing;
    }

    public void Welcome(ComponentContainer thing)
    {
        if (thing is IPerson person)
        {
            Reserve(thing);
            if (surface.SurfaceCollider.IsSeat) person.SitReact(surface, surface.CharacterReact);
            if (surface.HasTag(Tag.RaiseArmOnAttachToSurface))
                RaiseArm(person, surface.Node.GetInParents<PlaysetObject>()?.ScaleComponent.Mirrored ?? false);
            if (PosesLimbs && !thing.Falling) Pose(person); // A loaded person does not fall, so no landing will pose it.
            Vehicle?.ModifyLayermask(false, false, Layers.ForbiddenWithCharacterAttached);
        }

        if (surface.Type != SurfaceType.Bed || thing is not PlaysetObject sleepy) return;

        var withSnoring = !surface.HasTag(Tag.FarewellBed);
        sleepy.BedReact(surface.BedHeadSide, surface.CharacterReact, rotate: true, animateArms: true, withSnoring);
        sleeper = sleepy;
    }

    public void SeeOff(ComponentContainer thing)
    {
        if (sleeper == thing) sleeper = null;
        if (occupant == thing) occupant = null;
        if (thing is not IPerson person) return;

        person.HideLegs(DirectionX.None);
        if (surface.ArmToRaise != DirectionX.None)
        {
            person.RaiseArms(DirectionX.None);
            person.SortBehind(null, DirectionX.None);
        }
        if (surface.OwnerItem?.Node.GetInChildren<IPerson>() is null) Vehicle?.ResetToOriginalLayermask();
    }

    public void Pose(IPerson person) => Pose(person, surface.Node.Scale.X < 0f);

    public void TurnRound(bool mirrored)
    {
        if (Person is { } person) Pose(person, mirrored);
    }

    void Pose(IPerson person, bool mirrored)
    {
        if (surface.LegToHide != DirectionX.None) person.HideLegs(surface.LegToHide.MirroredIf(mirrored));
        RaiseArm(person, mirrored);
    }

    void RaiseArm(IPerson person, bool mirrored)
    {
        if (surface.ArmToRaise == DirectionX.None) return;

        var arm = surface.ArmToRaise.MirroredIf(mirrored);
        person.RaiseArms(arm);
        person.SortBehind(BackPart, arm);
    }
}
