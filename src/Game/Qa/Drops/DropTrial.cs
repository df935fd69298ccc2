namespace Quarn.Qa;

/// <summary>Carries a place's things and people to one goal after another with a child's poor aim, and counts the hits.</summary>
sealed class DropTrial(Session session, Fingers fingers, int seed)
{
    const float Spread = 0.3f, WorstMiss = 0.55f; // World units: the bell curve on each axis, and the most in all.
    const float LargestThing = 1.6f;
    const float ShareOfOpenDoors = 0.6f;
    const int DropsBetweenDoors = 12;
    const int TriesPerDrop = 20;

    /// <summary>They come to a place that has too few people to try its seats, beds and hands.</summary>
    static readonly string[] Guests = ["Pip", "Mina", "Bruno"];

    readonly Chance chance = new(seed);
    readonly DropReport report = new();
    readonly Dictionary<string, int> triesOfKind = [];
    readonly List<IDropGoals> finders =
    [
        .. typeof(IDropGoals).Assembly.GetTypes()
            .Where(type => type.IsClass && type.IsAssignableTo(typeof(IDropGoals)))
            .OrderBy(type => type.Name, StringComparer.Ordinal)
            .Select(type => (IDropGoals)Activator.CreateInstance(type)!),
    ];

    static ScrollingBackground Place =>
        ScrollingBackground.GetInstance() ?? throw new RobotException($"Nothing can be dropped in {Game.Scenes.Active}.");

    static IEnumerable<PlaysetObject> Carriables => Item.AllItemsInScene
        .Where(item => item is { Drag.Enabled: true, IsTransferableBetweenLocationsThroughCharacter: true })
        .Where(item => Things.BoxOf(item.Node) is { Width: <= LargestThing, Height: <= LargestThing })
        .Concat<PlaysetObject>(Character.AllInScene);

    /// <summary>Things stay where they land, so the place grows untidy as it does in play.</summary>
    public DropReport Run(int drops)
    {
        InviteGuests();
        for (var tries = 0; report.Count < drops && tries < drops * TriesPerDrop; tries++)
        {
            if (tries % DropsBetweenDoors == 0) OpenAndShutDoors();
            if (Plan() is var (goal, thing)) Try(goal, thing);
        }
        return report;
    }

    // A puzzle parks its shelves far outside until it is solved.
    static bool IsInThePlace(DropGoal goal) => Place.Range.TouchArea.WorldRect.Contains(goal.Spot);

    static Vector2 PointOf(PlaysetObject thing, Lead part) => (thing, part) switch
    {
        (Character { Legs.Left: { } leg }, Lead.Hips) => thing.Node.Position2D with { Y = leg.Node.Y },
        (Character person, Lead.Hips or Lead.Chest) =>
            thing.Node.PointToWorld(person.Attachable.AttachDetectionArea!.LocalRect.Center),
        (Character, _) => thing.Node.Position2D,
        _ => Things.FootOf(thing.Node),
    };

    void InviteGuests()
    {
        foreach (var name in Guests.Skip(Character.AllInScene.Count))
        {
            var guest = Game.Content.Template(name).Instantiate().Need<Character>();
            guest.Node.Position2D = new(chance.Range(Place.Range.LeftMostClampX, Place.Range.RightMostClampX), Place.View.Min.Y);
            guest.FallOnStart = true;
        }
    }

    void OpenAndShutDoors()
    {
        foreach (var node in Things.All.Where(node => node.ActiveInTree).ToList())
        {
            var door = node.Get<ComponentContainer>()?.GetPart<TappableObject>();
            if (door is not { IsEnabled: true, TouchParser.TouchBusy: false }) continue;
            if (door.ToggleContainer is null && door.Blocker.BlockerArea is null) continue;

            var shouldBeOpen = chance.Value < ShareOfOpenDoors;
            if (door.IsOn != shouldBeOpen) door.SwitchState();
        }
        session.Wait(0.5f);
    }

    /// <summary>A goal of the kind that was tried least, and something that suits it.</summary>
    (DropGoal Goal, PlaysetObject Thing)? Plan()
    {
        var goals = finders.SelectMany(finder => finder.Find(chance)).Where(IsInThePlace).OrderBy(_ => chance.Value).ToList();
        var things = Carriables.OrderBy(_ => chance.Value).ToList();
        foreach (var goal in goals.OrderBy(goal => triesOfKind.GetValueOrDefault(goal.Kind)))
            if (things.Find(thing => !goal.Place.IsWithin(thing.Node) && goal.Suits(thing)) is { } thing) return (goal, thing);
        return null;
    }

    void Try(DropGoal goal, PlaysetObject thing)
    {
        var finger = fingers.Free();
        triesOfKind[goal.Kind] = triesOfKind.GetValueOrDefault(goal.Kind) + 1;
        var origin = thing.Node.Position2D;
        var refill = thing is Item { IsEdible: true } food ? food.GetTemplate() : null;
        var carrier = Things.OwnerOf(goal.Place);
        var fromCarrier = goal.Spot - carrier.Position2D; // A child follows a plate that rides on a belt.
        goal.Prepare?.Invoke(thing);
        var onlooker = goal.MustStayInSight ? new Onlooker(thing, goal.Spot) : null;
        if (!TryLift(finger, thing, goal.Lead)) return;

        session.StepUntil(() => !Place.IsForceMovingCamera, 5f); // Taking a card out of its reader moves the view.
        Aim.TryLookAt(goal.Spot);
        session.Step();
        var miss = NextMiss();
        var held = Aim.Camera.ScreenToWorld(fingers.PlaceOf(finger));
        var fromLead = goal.Lead != Lead.Finger ? held - PointOf(thing, goal.Lead) : default;
        var aim = fromCarrier + miss + fromLead;
        Vector2 Target() => Aim.Screen.Clamp(Aim.Camera.WorldToScreen(carrier.Position2D + aim));
        fingers.Move(finger, Target, 0.4f);
        for (var lingersUntil = Game.Time.Now + goal.SecondsHeld + chance.Range(0f, 0.3f); Game.Time.Now < lingersUntil;)
            fingers.Move(finger, Target, 0f);
        fingers.Up(finger);
        session.Step();
        session.StepUntil(() => !thing.IsLive || Whereabouts.IsAtRest(thing.Node), 5f);
        session.Wait(0.3f);

        var complaint = onlooker?.Complaint();
        report.Add(goal.Kind, goal.IsReachedBy(thing) && complaint is null ? null :
            $"{thing.Node.AuthoredName}, by {goal.Lead}, for {goal.Place.Path} at {goal.Spot.X:0.##} {goal.Spot.Y:0.##}"
            + $" off by {miss.X:0.##} {miss.Y:0.##}: {(thing.IsLive ? Whereabouts.Describe(thing.Node) : "it is gone")}"
            + (complaint is null ? "" : $", and {complaint}"));

        // Eaten food is replaced, or the trial would run out of things.
        if (!thing.Exists()) refill?.SpawnUnique(origin).Need<PlaysetObject>().BoxCastDown();
        session.Step(); // What it lands on learns of it only at the end of a step.
    }

    /// <summary>False for a thing that is covered or shut away.</summary>
    bool TryLift(int finger, PlaysetObject thing, Lead lead)
    {
        Aim.TryLookAt(thing.Node.Position2D);
        var grip = thing is not Character person ? Aim.AtThing(thing.Node)
            : Aim.Camera.WorldToScreen(lead == Lead.Chest || chance.Value < 0.5f
                ? PointOf(person, Lead.Chest)
                : person.FaceAnimator.Node.Position2D);
        if (Aim.ReceiverAt(grip) != thing.TouchParser) return false;

        fingers.Down(finger, grip);
        fingers.Move(finger, () => Aim.Screen.Center + new Vector2(0f, 150f), 0.3f);
        if (thing.HoldStart) return true;

        fingers.Up(finger);
        return false;
    }

    Vector2 NextMiss()
    {
        var length = Spread * MathF.Sqrt(-2f * MathF.Log(1f - chance.Value)); // Of two bell curves at right angles.
        return Vector2.UnitX.Turned(chance.Range(0f, 360f)) * MathF.Min(length, WorstMiss);
    }
}
