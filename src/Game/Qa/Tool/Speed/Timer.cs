namespace Quarn.Qa;

/// <summary>Shows the whole seconds since the scene was loaded in the text view beside it.</summary>
[MadeByCode]
public sealed class Timer : Component
{
    protected override void TurnedOn() => Run(ShowSeconds());

    IEnumerator<Wait> ShowSeconds()
    {
        while (true)
        {
            Node.Need<VornTextView>().Text = $"Seconds: {(int)World.Time.SinceSceneLoad}";
            yield return Wait.RealSeconds(0.5f);
        }
    }
}
