namespace Quarn.Qa;

/// <summary>Empty hands, where they are drawn: at the end of the arm.</summary>
sealed class HandGoals : IDropGoals
{
    const float HalfFist = 0.12f;

    public IEnumerable<DropGoal> Find(Chance chance)
    {
        foreach (var hand in Hand.AllHands)
        {
            var spot = FistOf(hand);
            if (hand is not { IsVacant: true, Sleeping: false } || !Reach.IsInView(hand.Node, spot)) continue;

            yield return new("hand", hand.Node, spot, thing => CanHold(hand, thing))
            {
                IsReachedBy = thing => thing.HeldBy?.Owner == hand.Owner, // A sitter's two hands lie side by side.
            };
        }
    }

    static bool CanHold(Hand hand, PlaysetObject thing) =>
        thing is Item { Attachable: var held } && HandSearch.CanAttachToHand(held) && HandSearch.Accepts(hand, held);

    static Vector2 FistOf(Hand hand) =>
        hand.Node.GetInParents<ArmAnimator>() is { } arm && TipOf(arm.Animator.Node, arm.Node.Position2D) is { } tip
            ? tip + (arm.Node.Position2D - tip).Normalized * HalfFist
            : hand.Node.Position2D;

    /// <summary>The point of a node's own drawing that is farthest from another.</summary>
    static Vector2? TipOf(Node part, Vector2 from) => part.Get<Renderer>()?.Mesh is { Vertices: [_, ..] corners }
        ? corners.Select(corner => part.PointToWorld(corner.XY)).MaxBy(corner => Vector2.Distance(corner, from))
        : null;
}
