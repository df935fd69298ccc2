namespace Quarn.Core;

/// <summary>The first scene: shows one empty frame at once, then loads the intro.</summary>
public sealed class Launcher : Component
{
    protected override void Start() => Run(LoadIntro());

    static IEnumerator<Wait> LoadIntro()
    {
        yield return Wait.NextStep;
        var intro = PlaysetPlugin.IntroScene ?? throw new ContentException("The settings \"product\" list no scene \"Intro\".");
        Game.Scenes.Load(intro.Title);
    }
}
