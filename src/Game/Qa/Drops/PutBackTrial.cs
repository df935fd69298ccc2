using Quarn.Characters;

namespace Quarn.Qa;

/// <summary>Lifts whatever stands, lies or is held in a place, and lets it go on its own spot, where it must stay.</summary>
sealed class PutBackTrial(Session session, Fingers fingers)
{
    const float Lift = 0.2f, Return = 0.05f, LongestFall = 3f, Hop = 0.3f; // Seconds.
    const float Above = 0.1f; // So far above its spot a thing is let go.
    const float Near = 0.5f;

    static readonly Vector2 Raised = new(0f, 1f);

    /// <returns>A line for each that went elsewhere.</returns>
    public List<string> Run()
    {
        List<string> misses = [];
        var things = Item.AllItemsInScene.Concat<PlaysetObject>(Character.AllInScene);
        foreach (var thing in things.OrderBy(thing => thing.Node.X).ToList())
        {
            if (thing is not { IsLive: true, Drag.Enabled: true, Holder: null or WorldSurface or Hand }) continue;
            if (MovesOn(thing)) continue;

            var (holder, spot, place) = (thing.Holder, MiddleOf(thing), thing.Node.LocalXY);
            if (!Aim.TryLookAt(spot) || !TryPutBack(thing, spot)) continue;
            if (!thing.IsLive || thing.Holder != holder || Vector2.Distance(thing.Node.LocalXY, place) > Near)
                misses.Add($"{thing.Node.AuthoredName} from {holder?.Node.Path ?? "the floor"} at {spot.X:0.0} {spot.Y:0.0}: "
                    + (thing.IsLive ? Whereabouts.Describe(thing.Node) : "it is gone"));
        }
        return misses;
    }

    // On ice, on a belt or on a trampoline.
    static bool MovesOn(PlaysetObject thing) =>
        thing.IsInTheAir || thing.IsPushedAlong || thing.GetBasiestObject() is ConveyorBelt
        || thing.Holder is WorldSurface { Type: SurfaceType.BobSurface };

    static Vector2 MiddleOf(PlaysetObject thing) => Things.BoxOf(thing.Node).Center;

    /// <returns>False for a thing that is covered or shut away.</returns>
    bool TryPutBack(PlaysetObject thing, Vector2 spot)
    {
        var grip = Aim.AtThing(thing.Node);
        if (Aim.ReceiverAt(grip) != thing.TouchParser) return false;

        var finger = fingers.Free();
        fingers.Down(finger, grip);
        Carry(spot + Raised, Lift);
        Carry(spot + new Vector2(0f, Above), Return);
        fingers.Up(finger);
        session.StepUntil(() => !thing.IsLive || Whereabouts.IsAtRest(thing.Node), LongestFall);
        session.Wait(Hop);
        return true;

        // Some things jump to the finger, so the way that is left is measured anew in each step.
        void Carry(Vector2 goal, float seconds) =>
            fingers.Move(finger, () => fingers.PlaceOf(finger) + OnScreen(goal) - OnScreen(MiddleOf(thing)), seconds);

        static Vector2 OnScreen(Vector2 place) => Aim.Camera.WorldToScreen(place);
    }
}
