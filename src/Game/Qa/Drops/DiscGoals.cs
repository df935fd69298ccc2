/*
 * Offers each disc player in view as a goal for things that attach to a TV; the drop counts once
 * the thing has become the player's child.
 */
namespace Quarn.Qa;

/// <summary>For the drop trial: the slots of disc players.</summary>
sealed class DiscGoals : IDropGoals
{
    /// <summary>
    /// In the player's own space, so the spot follows its position.
    /// </summary>
    static readonly Vector2 MiddleOfDisc = new(0f, 0.33f);

    public IEnumerable<DropGoal> Find(Chance chance)
    {
        foreach (var player in DiscSpot.AllDiscSpots)
        {
            var spot = player.Node.PointToWorld(MiddleOfDisc);
            if (Reach.IsInView(player.Node, spot))
                yield return new("disc", player.Node, spot, thing => thing is Item { Attachable.AttachToTv: true });
        }
    }
}
