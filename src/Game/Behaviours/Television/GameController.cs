namespace Quarn.Behaviours;

/// <summary>A tap on the item on its node plays a short film once, on the nearest disc player's screen.</summary>
public sealed class GameController : Component
{
    const float Reach = 12f;

    [Authored] public Film Film = null!;

    protected override void TurnedOn() => Node.Need<Item>().StatelessTappable.OnTapped += Play;

    protected override void TurnedOff() => Node.Need<Item>().StatelessTappable.OnTapped -= Play;

    void Play()
    {
        var nearest = default(TvAnimation);
        var distance = Reach;
        foreach (var player in DiscSpot.AllDiscSpots)
        {
            var away = Vector2.Distance(player.Node.Position2D, Node.Position2D);
            if (away >= distance) continue;

            nearest = player.Screen;
            distance = away;
        }
        nearest?.PlayOnceVideoAndReturnToNormal(Film);
    }
}
