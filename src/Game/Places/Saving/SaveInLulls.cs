namespace Quarn.Places;

/// <summary>Saves when the child lets go for a moment, so that a power cut does not cost a whole visit.</summary>
public sealed class SaveInLulls : Component, IUpdate
{
    const float SecondsOfLull = 2f; // All that was dropped has landed by then, and no finger feels the short hold-up.
    const float LeastSecondsApart = 30f;

    float sinceSave;
    float? sinceTouch; // None while there is nothing new to save.

    public void Update(float dt)
    {
        sinceSave += dt;
        sinceTouch = World.Input.Touches.Count > 0 ? 0f : sinceTouch + dt;
        if (sinceTouch is not >= SecondsOfLull || sinceSave < LeastSecondsApart) return;

        (sinceSave, sinceTouch) = (0f, null);
        LoadWorldHandler.Current?.Save(isPause: true);
    }
}
