/*
 * Drops a pear where several targets could take it and counts who does, to pin down the order of
 * choice: greater Z first, then the kind.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class AttachTargetTests
{
    [Theory]
    [InlineData(TargetKind.Hat, 1f, TargetKind.Magnet, 2f)] // The frontmost wins,
    [InlineData(TargetKind.Container, 1f, TargetKind.Hand, 1f)] // and the later kind at the same depth.
    [InlineData(TargetKind.Mouth, 2f, TargetKind.Hand, 1f)]
    [InlineData(TargetKind.Mouth, 2f, TargetKind.Slot, 1f)]
    [InlineData(TargetKind.Hook, 2f, TargetKind.Bin, 1f)]
    public void Of_two_targets_one_takes_the_thing(TargetKind winnerKind, float winnerZ, TargetKind loserKind, float loserZ)
    {
        using var home = new Household("", "Pear: { is: Pear, at: [10, -5.5] }");
        var winner = new Target(Game.World.CreateNode("Winner"), winnerKind);
        var loser = new Target(Game.World.CreateNode("Loser"), loserKind);
        // This target is a part of the pear itself; a thing must not be attached to its own child,
        // however well that is placed.
        var ownPart = new Target(Thing("Pear").Node.Children[0], TargetKind.Mouth);
        winner.Node.Z = winnerZ;
        loser.Node.Z = loserZ;
        foreach (var target in new[] { winner, loser, ownPart }) AttachTargets.Add(target);

        home.Do("drag 'Pear' world 8 -3");
        // The loser's zero matters as much as the winner's one: a drop is handed to a single
        // target.
        Assert.Equal((1, 0, 0), (winner.Taken, loser.Taken, ownPart.Taken));
    }

    sealed record Target(Node Node, TargetKind Kind) : IAttachTarget
    {
        public int Taken { get; private set; }

        /// <summary>
        /// Both rivals want everything, so only depth and kind can decide between them.
        /// </summary>
        public bool Wants(AttachableComponent thing) => true;

        public void Take(AttachableComponent thing) => Taken++;
    }
}
