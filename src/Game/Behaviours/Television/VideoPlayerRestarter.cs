namespace Quarn.Behaviours;

/// <summary>Lets the film of the player on its node begin again each time the screen is shown.</summary>
public sealed class VideoPlayerRestarter : Component
{
    protected override void TurnedOn()
    {
        if (Node.Get<FilmPlayer>() is not { } player) return;

        player.Stop();
        Run(PlayAgain(player));
    }

    // A step later, when the screen's other components have chosen the film.
    static IEnumerator<Wait> PlayAgain(FilmPlayer player)
    {
        yield return Wait.NextStep;
        player.Play();
    }
}
