namespace Quarn.Places;

/// <summary>What shuts a board away reaches below its front edge, or things let go there would slip onto that.</summary>
sealed class ShutBoardCheck : IPlaceCheck
{
    const float Margin = 0.05f; // So far beyond an edge a thing still finds ground.

    public void Check(CheckedPlace place)
    {
        var boards = place.All<Collider>().FindAll(board => board.Node.Get<WorldSurface>() is not null);
        foreach (var door in place.All<ComponentContainer>())
            foreach (var blocker in BlockersOf(door))
                if (blocker.BlockerArea?.WorldRect is { } shut && boards.Find(board => SlipsOut(board, door, shut)) is { } board)
                    place.Complain(door.Node, $"It shuts {board.Node.Path} away, but not its front edge: let its area begin "
                        + $"{shut.Min.Y - board.Bounds.Min.Y + Margin:0.##} lower.");
    }

    static IEnumerable<SceneBlocker> BlockersOf(ComponentContainer door) => AuthoredParts<VornComponent>.Of(door)
        .SelectMany(AuthoredParts<SceneBlocker>.Of).Concat(AuthoredParts<SceneBlocker>.Of(door));

    static bool SlipsOut(Collider board, ComponentContainer door, Rect shut) =>
        shut.Contains(board.Bounds.Center with { Y = board.Bounds.Max.Y }) && shut.Min.Y > board.Bounds.Min.Y - Margin
        && ComponentContainer.GetBaseObjectForTransform(board.Node.Parent)
            == ComponentContainer.GetBaseObjectForTransform(door.Node);
}
