namespace Quarn.Characters;

/// <summary>Makes its prop react, as to a tap, when something jumps in its area: a crowd that cheers.</summary>
public sealed class JumpFan : Component, IChecksContent
{
    [Authored] public CollisionArea Area = null!;

    static List<JumpFan> All => Game.State<List<JumpFan>>();

    StatelessTappableObject Reaction => Node.Need<EffectObject>().StatelessTappable;

    public static void CheerFor(CollisionArea jumper)
    {
        foreach (var fan in All)
            if (!fan.Reaction.IsInTapMode && fan.Area.Touches(jumper)) fan.Reaction.OnTap();
    }

    public void CheckContent(Action<string> complain)
    {
        if (Area is null || Node.Get<EffectObject>() is not { StatelessTappable.Enabled: true })
            complain("A JumpFan needs an Area, and a prop that reacts to taps on its own node.");
    }

    protected override void TurnedOn() => All.Add(this);

    protected override void TurnedOff() => All.Remove(this);
}
