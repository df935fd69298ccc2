namespace Quarn.Core;

/// <summary>Straight moves of a container, which counts as falling meanwhile. The caller starts them.</summary>
public static class TweenExtensions
{
    extension(ComponentContainer container)
    {
        public IEnumerator<Wait> LerpLocalPosition(float time, Vector2 point)
        {
            var start = container.Node.LocalXY;
            return Fly(container, time, progress => container.Node.LocalXY = Vector2.Lerp(start, point, progress));
        }

        /// <summary>Moves to a world point that travels with a moving node.</summary>
        public IEnumerator<Wait> LerpLinearToTransform(float time, Node moving, Vector2 point)
        {
            yield return container.StartCountedRoutine(Follow(container, time, moving, point));
        }

        /// <summary>
        /// Moves to the first destination, then to the point, each in the given time. The routine ends when the second move
        /// begins.
        /// </summary>
        public IEnumerator<Wait> LerpLinearInTwoSteps(float time, Node moving, Vector2 point, Vector2 firstDestination)
        {
            yield return container.StartCountedRoutine(Follow(container, time, moving, firstDestination));
            container.StartCountedRoutine(Follow(container, time, moving, point));
        }
    }

    static IEnumerator<Wait> Follow(ComponentContainer container, float time, Node moving, Vector2 point)
    {
        var node = container.Node;
        var start = node.Position2D;
        var offset = point - moving.Position2D;
        return Fly(container, time, progress => node.Position2D = Vector2.Lerp(start, moving.Position2D + offset, progress));
    }

    static IEnumerator<Wait> Fly(ComponentContainer container, float time, Action<float> place)
    {
        container.Falling = true;
        foreach (var progress in time > 0f ? RoutineUtils.ZeroToOne(time) : [])
        {
            place(progress);
            yield return Wait.NextStep;
        }
        container.Falling = false;
    }
}
