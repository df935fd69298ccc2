namespace Quarn.Places;

/// <summary>At night, a tap on the prop on its node calls the sun up: a cock that crows.</summary>
public sealed class SunCaller : Component, IChecksContent
{
    /// <summary>Seconds from the tap to the dawn.</summary>
    [Authored] public float Delay;

    EffectObject prop = null!;

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<EffectObject>() is not { StatelessTappable.Enabled: true })
            complain("A SunCaller needs an EffectObject with a StatelessTappable on its own node.");
    }

    protected override void Created() => prop = Node.Need<EffectObject>();

    protected override void TurnedOn() => prop.StatelessTappable.OnTapped += Call;

    protected override void TurnedOff() => prop.StatelessTappable.OnTapped -= Call;

    void Call() => Run(WakeSun());

    IEnumerator<Wait> WakeSun()
    {
        yield return Wait.Seconds(Delay);
        if (Sun.GetInstance() is { ShowsDay: false } sun) sun.Toggle();
    }
}
