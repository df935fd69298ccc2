/*
 * Carries out one line of a script on the shelf: Do reads the order, brings the shelf into the
 * open or closed state it needs, runs the gesture and waits for rest. Finding somebody turns the
 * sign or swipes the street until the person shows, and taking somebody starts from the node so
 * found. Taps and swipes go straight to the fingers, while a carry begins through the gestures,
 * which remember what each finger holds.
 */
namespace Quarn.Qa;

/// <summary>Uses the shelf of characters by taps and swipes, as a child would.</summary>
sealed class ShelfGestures(Session session, Fingers fingers, Gestures gestures)
{
    const float Patience = 5f;
    const float Seconds = 0.3f;
    const int MostTries = 40;

    static readonly Vector2 InThePlace = new(0.5f, 0.25f);
    static readonly Vector2 OnTheShelf = new(0.5f, 0.99f); // Below all hands, which would take a baby.

    static SideWalkToggleController Shelf =>
        SideWalkToggleController.Instance ?? throw new RobotException("There is no shelf here.");

    /// <summary>The screen point of the button; null outside play scenes.</summary>
    public static Vector2? Button => Game.Scenes.Find<SideWalkButton>() is { } button ? Aim.AtThing(button.Node) : null;

    /// <param name="carryOn">Reads where somebody who was taken is to go, and moves the finger there.</param>
    public void Do(ScriptLine line, Action<int, ScriptLine> carryOn)
    {
        var order = line.Word();
        // Every word but "close" opens the shelf, even one that the switch below then refuses.
        SetOpen(order != "close");
        switch (order)
        {
            case "open" or "close": break;
            case "turn" when line.IsAtEnd: Turn(); break;
            case "turn": TurnTo(line.Word()); break;
            case "left": Swipe(DirectionX.Left); break;
            case "right": Swipe(DirectionX.Right); break;
            case "find": Find(line.Name()); break;
            case "take": Carry(Find(line.Name()), InThePlace, line, carryOn); break;
            case "put": Carry(Things.Find(line.Name()), OnTheShelf, line, carryOn); break;
            default: throw new RobotException("The shelf knows open, close, turn, left, right, find, take and put.");
        }
        WaitForRest();
    }

    /// <summary>
    /// Compares whole names and gives -1 when nobody in the list as it now stands has this one,
    /// which Find takes as a reason to turn the sign.
    /// </summary>
    static int IndexOf(string name) => Enumerable.Range(0, Shelf.List.Count)
        .FirstOrDefault(index => Shelf.List[index].Id.FindTraveller()?.Name == name, -1);

    void WaitForRest()
    {
        if (!session.StepUntil(() => Shelf.IsAtRest, Patience)) throw new RobotException("The shelf does not come to rest.");
    }

    void SetOpen(bool isOpen)
    {
        // One button both opens and closes, so it is tapped only when the state differs; a second
        // "open" leaves the shelf open.
        if (Shelf.IsOpen != isOpen) fingers.Tap(Button!.Value);
        WaitForRest();
        if (Shelf.IsOpen != isOpen) throw new RobotException("The shelf's button did nothing.");
    }

    void Turn()
    {
        fingers.Tap(Aim.Camera.WorldToScreen(Shelf.Sign.Node.Position2D));
        WaitForRest();
    }

    void TurnTo(string category)
    {
        // The sign is read before each turn, so a category already shown costs no tap. With 4
        // categories it turns at most 4 times before it gives up.
        for (var turns = 0; $"{Shelf.Sign.Current}" != category; turns++)
        {
            if (turns == Shelf.Sign.CategoryInfos.Count) throw new RobotException($"The sign never shows {category}.");

            Turn();
        }
    }

    // Pulls the street below people's feet, so that those who wait on this side come in.
    void Swipe(DirectionX side)
    {
        var finger = fingers.Free();
        // The finger runs away from the side that is wanted: for the left it goes from 0.15 to
        // 0.85, and the street follows it to the right.
        var from = side == DirectionX.Left ? 0.15f : 0.85f;
        fingers.Down(finger, Aim.AtFraction(new(from, 0.98f)));
        fingers.Move(finger, () => Aim.AtFraction(new(1f - from, 0.98f)), Seconds);
        fingers.Up(finger);
        WaitForRest();
    }

    Node Find(string name)
    {
        for (var tries = 0; tries < MostTries; tries++)
        {
            // Looked up anew on each try, as a turn may change what the list holds. Turns and
            // swipes share the same 40 tries.
            var index = IndexOf(name);
            if (index < 0) Turn();
            else if (Shelf.List.IsShown(index)) return Shelf.List[index].MyCC!.Node;
            else Swipe(index < Shelf.List.ChunkIndex ? DirectionX.Left : DirectionX.Right);
        }
        throw new RobotException($"\"{name}\" is not on the shelf.");
    }

    void Carry(Node person, Vector2 fraction, ScriptLine line, Action<int, ScriptLine> carryOn)
    {
        var finger = fingers.Free();
        // Goes through the gestures and not the fingers, so that a later move by name can bring
        // the person, and not just the fingertip, to its target.
        gestures.Down(finger, person);
        var (start, goal) = (fingers.PlaceOf(finger), Aim.AtFraction(fraction));
        // First only the height changes, while x stays where the finger went down. Then the finger
        // goes on to the goal's own x, or carryOn leads it where the rest of the line says; it
        // lifts only after that.
        fingers.Move(finger, () => goal with { X = start.X }, Seconds);
        if (line.IsAtEnd) fingers.Move(finger, () => goal, Seconds);
        else carryOn(finger, line);
        fingers.Up(finger);
    }
}
