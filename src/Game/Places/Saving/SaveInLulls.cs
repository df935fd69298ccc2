namespace Quarn.Places;

/// <summary>Saves when the child lets go for a moment, so that a power cut does not cost a whole visit.</summary>
public sealed class SaveInLulls : Component, IUpdate
{
    const float SecondsOfLull = 2f; // By then dropped things have landed, and no finger feels the save's short delay.
    const float LeastSecondsApart = 30f;

    float sinceSave;
    float? sinceTouch; // Null until the first touch after a save.

    public void Update(float dt)
    {
        sinceSave += dt;
        sinceTouch = World.Input.Touches.Count > 0 ? 0f : sinceTouch + dt;
        var isLull = sinceTouch >= SecondsOfLull;
        if (!isLull || sinceSave < LeastSecondsApart) return;

        sinceSave = 0f;
        sinceTouch = null;
        LoadWorldHandler.Current?.Save(isPause: true);
    }
}
