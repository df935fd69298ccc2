namespace Quarn.Tests;

/// <summary>The real game, in the creator, with a new kid of the first slot on the stage.</summary>
sealed class CreatorVisit : IDisposable
{
    public CreatorVisit(TestGame? game = null)
    {
        Play = game ?? new();
        Do("goto 'CharacterCreator'; wait 1.3; tap 'Kid'");
    }

    public static AvatarInterfaceManager Manager => AvatarInterfaceManager.Instance;

    public static AvatarSerializationManager Avatars => AvatarSerializationManager.GetSharedInstance();

    /// <summary>What the figure on the stage shows.</summary>
    public static CharacterFeatureSet Look => Manager.Mannequin.CharacterPartHelper.FeatureSet;

    public TestGame Play { get; }

    public static FeatureId Feature(string name) => FeatureId.FromText(name, Game.Content);

    public static IDcomponent Slot(int index) => UserCreatedCharacterReferences.GetSharedInstance().References[index].Id;

    /// <summary>Plays lines of a robot script, which may be parted by semicolons and use single quotes.</summary>
    public void Do(string script) => Play.Robot.Play(script.Replace(';', '\n').Replace('\'', '"'));

    /// <summary>Taps each, and gives its drawer time to open.</summary>
    public void Choose(params string[] buttons)
    {
        foreach (var name in buttons)
        {
            ScrollTo(name);
            Do($"tap '{name}'; wait 0.55");
        }
    }

    /// <summary>Turns the list from its top until it has made that button, since every new place adds clothes to it.</summary>
    public void ScrollTo(string button)
    {
        const int mostTurns = 60;
        for (var turn = 0; turn < mostTurns && !Things.Named(button).Any(node => node.ActiveInTree); turn++)
            Do($"wheel 'List' {(turn == 0 ? -200 : 2)}; wait 0.6");
    }

    /// <summary>Drags a button, at first sideways, to a point of the world.</summary>
    public void Drag(string button, Vector2 to)
    {
        var from = Things.Find(button).Need<VornView>().Rect.GetWorldCenter();
        Do($"down 1 '{button}'; move 1 {Window(from - 2f * Vector2.UnitX)} 0.25; move 1 {Window(to)} 0.2; up 1; wait 0.4");
    }

    public void Dispose() => Play.Dispose();

    static string Window(Vector2 world)
    {
        var view = Game.MainCamera!.WorldToView(world);
        return FormattableString.Invariant($"{view.X:0.000} {1f - view.Y:0.000}");
    }
}
