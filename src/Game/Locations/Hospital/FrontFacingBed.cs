namespace Quarn.Locations;

/// <summary>
/// A bed seen from its foot, with a place each for a character, a baby and things. Somebody in it closes the other places.
/// The occupant sleeps upright, unless the switch of the prop on this node is on.
/// </summary>
public sealed class FrontFacingBed : Component
{
    [Authored] public WorldSurface BedSurface = null!;
    [Authored] public WorldSurface BedSurfaceForBabies = null!;
    [Authored] public WorldSurface BedSurfaceForItems = null!;

    /// <summary>What the occupant holds lies on it.</summary>
    [Authored] public Node? Blanket;

    /// <summary>Live while somebody is in the bed, to turn away others.</summary>
    [Authored] public ItemBeeper Refusal = null!;

    WorldSurface[] places = [];
    TappableObject? wakeSwitch;

    [Reported] public bool ShouldSleep => wakeSwitch is not { Enabled: true, IsOn: true };

    protected override void Created()
    {
        places = [BedSurface, BedSurfaceForBabies, BedSurfaceForItems];
        wakeSwitch = Node.Get<EffectObject>()?.Tappable;
    }

    protected override void TurnedOn()
    {
        wakeSwitch?.OnSwitched += Switched;
        foreach (var place in places)
        {
            place.OnAttachPost += Arrived;
            place.OnDetachPost += Left;
        }
    }

    protected override void TurnedOff()
    {
        wakeSwitch?.OnSwitched -= Switched;
        foreach (var place in places)
        {
            place.OnAttachPost -= Arrived;
            place.OnDetachPost -= Left;
        }
    }

    void Switched(bool silently, bool remotely) => UpdateState();

    void Arrived(ComponentContainer thing)
    {
        ShowPlaces();
        (thing as Character)?.Arms.LayOver(Blanket);
        UpdateState();
    }

    void Left(ComponentContainer thing)
    {
        (thing as Character)?.Arms.LayOver(null);
        ShowPlaces();
    }

    // Things leave the bed to whoever comes. A place in use is never hidden: two fingers can fill two places in the same step.
    void ShowPlaces()
    {
        var isFree = !IsInUse(BedSurface) && !IsInUse(BedSurfaceForBabies);
        foreach (var place in places) place.Node.SetActiveAndRestack(isFree || IsInUse(place));
        Refusal.Node.Active = !isFree;
    }

    static bool IsInUse(WorldSurface place) => place.Node.GetInChildren<PlaysetObject>(includeInactive: true) is not null;

    void UpdateState()
    {
        foreach (var place in places)
        {
            var headSide = (place == BedSurfaceForItems ? place : BedSurface).BedHeadSide;
            foreach (var occupant in place.AttachedThings)
            {
                if (ShouldSleep) SendToSleep(occupant, headSide);
                else Wake(occupant);
            }
        }
    }

    static void SendToSleep(ComponentContainer occupant, DirectionX headSide)
    {
        if (occupant is PlaysetObject sleeper and (Character or Pet))
            sleeper.BedReact(headSide, animateFace: true, rotate: false, animateArms: false, playSoundAndParticles: true);
    }

    void Wake(ComponentContainer occupant)
    {
        if (occupant is Pet pet) pet.WakeUp();
        else if (occupant is Character { Sleep.IsAsleep: true } character) Run(WakeOnceLanded(character));
    }

    // Waking ends all of a character's motions, so one that is still falling into bed would stay in the air.
    IEnumerator<Wait> WakeOnceLanded(Character character)
    {
        var place = character.Holder;
        while (character.Exists() && character.Falling) yield return Wait.NextStep;
        if (!character.Exists() || character.Holder != place || ShouldSleep) yield break;

        character.WakeUpRemotely();
        character.Arms.LayOver(Blanket);
    }
}
