namespace Quarn.Presentation;

/// <summary>Holds a node of music for each edition of the game, and lets only this one's play: the first.</summary>
public sealed class AppMusicSelector : Component
{
    [Authored] public Node[] Editions = [];

    protected override void Start()
    {
        foreach (var music in Editions) music.Active = false;
        Editions.FirstOrDefault()?.Active = true;
    }
}
