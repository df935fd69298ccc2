/*
 * Finds the screen point of a view, scrolling the lists around it where needed, and feeds the game
 * input other than touches. The methods for wheel, language and typing act at once and then step
 * the session, so the game runs on before they return.
 */
namespace Quarn.Qa;

/// <summary>Aims at views, turns the mouse wheel, types and chooses the language.</summary>
static class ViewGestures
{
    const int MostNotches = 200;
    const float LongestGlide = 5f;

    public static Vector2 MiddleOf(VornView view) =>
        (view.GetViewportCamera() ?? Aim.Camera).WorldToScreen(view.Rect.GetWorldCenter());

    /// <summary>Turns the wheel over the lists around the view, the outermost first, until they show its middle.</summary>
    public static Vector2 BringIntoView(Session session, VornView view)
    {
        // Starts at the parent, so that a view which is itself a list is not asked to scroll
        // within itself.
        if (view.Node.Parent?.GetInParents<VornScrollView>() is { } list)
        {
            // The list itself must be on the screen first, since the wheel is turned at its
            // middle.
            BringIntoView(session, list);
            for (var notches = 0; !list.HitTestScreenPosition(MiddleOf(view)); notches++)
            {
                if (notches == MostNotches) throw new RobotException($"{view.Node} is out of reach: it cannot be scrolled to.");

                // How far the view's middle lies outside the list, zero along an axis where it
                // lies within. A way of (0, -30) thus becomes one notch of (0, -1), and the loop
                // measures again after each notch.
                var way = view.Rect.GetWorldCenter() - list.Rect.WorldRect.Clamp(view.Rect.GetWorldCenter());
                Game.World.Input.TurnWheel(new(MathF.Sign(way.X), MathF.Sign(way.Y)), MiddleOf(list));
                session.Step();
                session.StepUntil(() => list.IsIdle, LongestGlide);
            }
        }

        var place = MiddleOf(view);
        return Aim.Screen.Contains(place) ? place : throw new RobotException($"{view.Node} lies off the screen.");
    }

    public static void Wheel(Session session, ScriptLine line)
    {
        var place = line.IsAtName ? Aim.AtThing(Things.Find(line.Name())) : Aim.AtFraction(line.Pair());
        Game.World.Input.TurnWheel(new(0f, -line.Number()), place);
        session.Step();
    }

    public static void ChooseLanguage(Session session, string code)
    {
        LanguageButton.Choose(code == "system" ? "" : code);
        // Only a named language must leave an override behind; "system" is let through without
        // one.
        if (code != "system" && Locale.GetOverrideLanguage() is null)
            throw new RobotException($"There are no texts for \"{code}\".");

        session.Step();
    }

    public static void Type(Session session, string text)
    {
        Game.World.Input.Type(text);
        session.Step();
    }
}
