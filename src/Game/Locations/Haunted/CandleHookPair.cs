namespace Quarn.Locations;

/// <summary>A hook, the tag that it wants, and the candle that burns while a thing with that tag hangs on it.</summary>
public sealed class CandleHookPair
{
    [Authored] public Hook Hook = null!;
    [Authored] public EffectObject Candle = null!;
    [Authored] public Tag Tag;

    public bool HasMatchingHungObject { get; private set; }

    internal void Listen()
    {
        Hook.OnHangObject += OnHangObject;
        Hook.OnUnhangObject += OnUnhangObject;
    }

    internal void StopListening()
    {
        Hook.OnHangObject -= OnHangObject;
        Hook.OnUnhangObject -= OnUnhangObject;
    }

    bool ObjectMatchesRequirements(ComponentContainer thing) => thing.HasTag(Tag);

    void OnHangObject(ComponentContainer thing)
    {
        HasMatchingHungObject = ObjectMatchesRequirements(thing);
        if (HasMatchingHungObject) Candle.Tappable.TurnOn(silently: Place.IsSettling);
    }

    // A wrong thing changes nothing: another finger may have hung the right one in this step.
    void OnUnhangObject(ComponentContainer thing)
    {
        if (!ObjectMatchesRequirements(thing)) return;

        HasMatchingHungObject = false;
        Candle.Tappable.TurnOff(silently: Place.IsSettling);
    }
}
