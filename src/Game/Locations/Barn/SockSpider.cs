namespace Quarn.Locations;

/// <summary>Laughs at each sock that she gets back. With all on she dances, and unwinds her wool from a present.</summary>
public sealed class SockSpider : Component
{
    const float SecondsBeforeDance = 0.7f, SecondsPerKick = 0.14f;

    /// <summary>From the lowest note to the highest.</summary>
    [Authored] public SpiderLeg[] Legs = [];

    [Authored] public EffectObject Face = null!;

    /// <summary>Covers the present until it is switched on, and stays on for good.</summary>
    [Authored] public EffectObject Wool = null!;

    Routine? dance;

    bool HasAllSocks => Array.TrueForAll(Legs, static leg => leg.IsWarm);

    protected override void Created()
    {
        foreach (var leg in Legs) leg.Warmed += Rejoice;
    }

    protected override void Start()
    {
        if (HasAllSocks) Unwind(silently: true); // The child left during the dance.
    }

    void Rejoice()
    {
        Face.StatelessTappable.OnTap();
        if (HasAllSocks && dance is not { IsRunning: true }) dance = Run(Dance());
    }

    IEnumerator<Wait> Dance()
    {
        yield return Wait.Seconds(SecondsBeforeDance);
        foreach (var leg in Legs.Concat(Enumerable.Reverse(Legs)))
        {
            leg.Kick();
            yield return Wait.Seconds(SecondsPerKick);
        }
        Face.StatelessTappable.OnTap();
        Unwind(silently: false);
    }

    void Unwind(bool silently)
    {
        if (!Wool.Tappable.IsOn) Wool.Tappable.TurnOn(silently, remotely: true);
    }
}
