namespace Quarn.Objects;

/// <summary>Keeps an expression on the faces of people and pets, and keeps them from blinking. Sleepers are left alone.</summary>
sealed class HeldFaces
{
    readonly Dictionary<Blinking, FaceExpressionEnum> held = [];

    /// <summary>Holds the faces of the thing and of all that it carries.</summary>
    public void Hold(ComponentContainer thing, FaceExpressionEnum expression)
    {
        foreach (var blinking in BlinkersOf(thing).Where(blinking => blinking.Active))
        {
            held[blinking] = expression;
            blinking.Active = false;
            blinking.Animator?.SetExpressionAndStay(expression);
        }
    }

    public void Release(ComponentContainer thing)
    {
        foreach (var blinking in BlinkersOf(thing))
        {
            if (!held.Remove(blinking, out var expression)) continue;

            blinking.Active = true;

            // Whoever was lifted off has another face by now, and keeps it.
            if (blinking.Animator is { } face && face.DefaultExpression == expression)
                face.SetExpressionAndStay(FaceExpressionEnum.Neutral);
        }
    }

    static IEnumerable<Blinking> BlinkersOf(ComponentContainer thing) =>
        thing.DepthSorting.AttachedBases.Prepend(thing).Select(each => each.GetPart<Blinking>()).OfType<Blinking>();
}
