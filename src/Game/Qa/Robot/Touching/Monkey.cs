namespace Quarn.Qa;

/// <summary>Plays at random, as several small children would. The same seed gives the same play.</summary>
sealed class Monkey(Session session, Fingers fingers, int seed)
{
    const float SecondsAway = 4f; // How long the monkey may stay in another place before it is brought back.

    readonly Chance chance = new(seed);
    readonly Plan?[] plans = new Plan?[Fingers.Count + 1];

    public void Play(float seconds)
    {
        var home = PlaysetPlugin.CurrentScene;
        var until = Game.Time.Unscaled + seconds;
        var leftAt = Game.Time.Unscaled;
        while (Game.Time.Unscaled < until)
        {
            if (PlaysetPlugin.CurrentScene == home) leftAt = Game.Time.Unscaled;
            var hasStrayed = Game.Time.Unscaled - leftAt > SecondsAway || Happens(everySeconds: 90f);
            if (hasStrayed && home is not null && LoadingManager.PlaceTakesTouches) SceneExit.EnterAsFromMap(home.Title);
            if (Happens(everySeconds: 120f) && !PlaysetPlugin.IsStartSceneCurrentScene) Robot.Press(Key.Escape);

            // Mostly one or two fingers, now and then a whole hand.
            for (var finger = 1; finger <= Fingers.Count; finger++) Act(finger, restlessness: finger <= 2 ? 0.6f : 25f);
            session.Step();
        }

        for (var finger = 1; finger <= Fingers.Count; finger++)
            if (fingers.IsDown(finger)) fingers.Up(finger);
        session.StepUntil(() => LoadingManager.PlaceTakesTouches, Robot.LongestLoad);
        if (home is not null && PlaysetPlugin.CurrentScene != home) Robot.Enter(session, home.Title);
    }

    void Act(int finger, float restlessness)
    {
        if (plans[finger] is { } plan && fingers.IsDown(finger))
        {
            var share = (Game.Time.Unscaled - plan.Began) / plan.Seconds;
            fingers.Put(finger, Maths.Lerp(plan.From, plan.To, share));
            if (share >= plan.LiftsAt) fingers.Up(finger);
        }
        else if (!fingers.IsDown(finger) && Happens(restlessness))
        {
            plans[finger] = plan = MakePlan();
            fingers.Down(finger, plan.From);
        }
    }

    Plan MakePlan()
    {
        var from = chance.Value < 0.75f ? AtSomething() : Anywhere();
        var now = Game.Time.Unscaled;
        if (chance.Value < 0.06f && PlanForShelf(now) is { } plan) return plan;

        return chance.Value switch
        {
            < 0.25f => new(from, from, now, 0.05f, 1f),
            < 0.6f => new(from, AboveSomething(), now, chance.Range(0.1f, 1f), chance.Range(1f, 1.5f)),
            < 0.9f => new(from, Anywhere(), now, chance.Range(0.05f, 1f), chance.Range(0.8f, 2f)),
            _ => new(from, Aim.Screen.Center + (Anywhere() - Aim.Screen.Center) * 3f, now, 0.5f, chance.Range(1f, 5f)),
        };
    }

    // Opens the shelf, or carries somebody down to it. All else on it is met by chance, and so is a tap that closes it.
    Plan? PlanForShelf(float now)
    {
        if (ShelfGestures.Button is not { } button) return null;
        if (!SideWalkToggleController.ShowSidewalk) return new(button, button, now, 0.05f, 1f);

        var people = Character.AllInScene.Select(person => Aim.Camera.WorldToScreen(person.Head.Position2D))
            .Where(Aim.Screen.Contains).ToList();
        return people.Count == 0 ? null : new(chance.Pick(people), Aim.AtFraction(new(chance.Value, 0.85f)), now, 0.4f, 1.2f);
    }

    Vector2 Anywhere() => new Vector2(chance.Value, chance.Value) * Game.Screen.Size;

    Vector2 AboveSomething() => AtSomething() + new Vector2(0f, chance.Range(0f, 150f));

    Vector2 AtSomething()
    {
        var places = TouchParserManager.Instance.AllParsers
            .Where(parser => parser.GetActiveArea() is not null)
            .Select(parser => parser.TargetCamera?.WorldToScreen(parser.GetActiveArea()!.GetWorldCenter()))
            .OfType<Vector2>().Where(Aim.Screen.Contains).ToList();
        return places.Count > 0 ? chance.Pick(places) : Anywhere();
    }

    bool Happens(float everySeconds) => chance.Value < Clock.StepSeconds / everySeconds;

    /// <summary>
    /// <param name="LiftsAt">When the finger lifts, as a share of Seconds: below 1 on the way, above 1 after a rest.</param>
    /// </summary>
    sealed record Plan(Vector2 From, Vector2 To, float Began, float Seconds, float LiftsAt);
}
