/*
 * Listens to the toggles of props and scenery, and sets the target's toggle as MayTurnOn and
 * MayTurnOff allow. Start settles the target once from the sources together, and their events
 * before that are ignored. Afterwards a source that turns on can only switch the target on, and
 * one that turns off can only switch it off.
 */
namespace Quarn.Behaviours;

/// <summary>Switches a target on and off with several sources, optionally only when they all agree.</summary>
public sealed class MultiTapReciever : Component, IChecksContent
{
    [Authored] public bool IsRequiringAllToBeOnToTurnOn;
    [Authored] public bool IsRequiringAllToBeOffToTurnOff = true;
    [Authored] public EffectObject[] EffectObjects = [];
    [Authored] public SceneObject[] SceneObjects = [];
    [Authored] public EffectObject TapTarget = null!;

    TappableObject[] sources = [];

    /// <summary>
    /// With one source on and one off, this is false if all are required and true if not. Without
    /// sources it is the other way round.
    /// </summary>
    bool MayTurnOn => IsRequiringAllToBeOnToTurnOn ? !IsAnyTappableSetTo(on: false) : IsAnyTappableSetTo(on: true);

    bool MayTurnOff => IsRequiringAllToBeOffToTurnOff ? !IsAnyTappableSetTo(on: true) : IsAnyTappableSetTo(on: false);

    public void CheckContent(Action<string> complain)
    {
        if (TapTarget is null) complain("A MultiTapReciever needs a TapTarget.");
    }

    protected override void TurnedOn()
    {
        // Kept in a field so that TurnedOff unsubscribes from the same toggles.
        sources = [.. EffectObjects.Select(prop => prop.Tappable), .. SceneObjects.Select(scenery => scenery.Tappable)];
        foreach (var source in sources)
        {
            source.OnTurnedOn += OnTurnedOn;
            source.OnTurnedOff += OnTurnedOff;
        }
    }

    // Sources load one by one, so they are judged together here. Where they allow either state, the target keeps its saved one.
    protected override void Start()
    {
        // Equal answers also arise when neither state is allowed: if both rules require all, a
        // mixture of on and off gives false twice, and the target is left alone.
        if (MayTurnOn != MayTurnOff) Switch(MayTurnOn, silently: true);
    }

    protected override void TurnedOff()
    {
        foreach (var source in sources)
        {
            source.OnTurnedOn -= OnTurnedOn;
            source.OnTurnedOff -= OnTurnedOff;
        }
    }

    void OnTurnedOn(bool silently, bool remotely)
    {
        if (HasStarted && MayTurnOn) Switch(true, silently);
    }

    void OnTurnedOff(bool silently, bool remotely)
    {
        if (HasStarted && MayTurnOff) Switch(false, silently);
    }

    void Switch(bool on, bool silently)
    {
        if (TapTarget.Tappable.IsOn != on) TapTarget.Tappable.SetOn(on, silently);
    }

    bool IsAnyTappableSetTo(bool on) => Array.Exists(sources, source => source.IsOn == on);
}
