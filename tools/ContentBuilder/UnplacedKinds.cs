using Quarn.Characters;
using Quarn.Core;

namespace Quarn.ContentBuilder;

/// <summary>Finds what a child never meets: kinds of component that no place on the map has or can spawn, and settings that none uses.</summary>
public static class UnplacedKinds
{
    public static int Print(Project project)
    {
        using var game = new Game(new(ContentPack.Open(project.PackFile), project.Cache.Sub("data")) { IsPlaying = false });
        var unplaced = Find().ToList();
        foreach (var subsystem in unplaced.GroupBy(kind => kind.Namespace!.Split('.')[^1], kind => kind.Name))
            Console.WriteLine($"{subsystem.Key}: {string.Join(", ", subsystem)}");
        Console.WriteLine($"{unplaced.Count} kinds of component are in no place on the map.\n");

        // A setting may also serve a trying room alone.
        var reach = Reach();
        reach.Follow(Game.Content.SceneTitles.Select(Game.Content.AuthoredTree));
        var settings = reach.UnusedFields().Where(setting => setting.Kind.Assembly == typeof(Game).Assembly).ToList();
        foreach (var kind in settings.GroupBy(setting => setting.Kind.Name, setting => setting.Field))
            Console.WriteLine($"{kind.Key}: {string.Join(", ", kind)}");
        Console.WriteLine($"{settings.Count} settings are empty, zero or off in every scene.");
        return 0;
    }

    /// <summary>The unplaced kinds in the running game's content, ordered by subsystem and name.</summary>
    public static IEnumerable<Type> Find()
    {
        var met = Reach().Found.OfType<Component>().Select(component => component.GetType()).ToHashSet();
        return typeof(Game).Assembly.GetExportedTypes()
            .Where(kind => kind.IsSubclassOf(typeof(Component)) && !kind.IsAbstract && !met.Any(kind.IsAssignableFrom))
            .Where(kind => !kind.IsDefined(typeof(MadeByCodeAttribute), inherit: true))
            .OrderBy(kind => kind.FullName, StringComparer.Ordinal);
    }

    /// <summary>From the start screen and the map on. Any field that holds a location's title counts as a way there.</summary>
    static ContentReach Reach()
    {
        var reach = new ContentReach();
        var content = Game.Content;
        var locations = PlaysetPlugin.Locations.Select(scene => scene.Title).ToHashSet();
        var cast = content.AuthoredTree(PlaysetPlugin.SideWalkTitle).Children.ToList();
        var entered = new HashSet<string>();

        foreach (var settings in AskedForByCode()) reach.Follow(settings);
        foreach (var title in content.SceneTitles.Except(locations.Append(PlaysetPlugin.SideWalkTitle))) Enter(title);
        foreach (var person in cast.Where(person => !locations.Contains(PlaceOf(person)))) reach.Follow(person);
        while (reach.Found.OfType<string>().Intersect(locations).Except(entered).FirstOrDefault() is { } next) Enter(next);
        return reach;

        void Enter(string title)
        {
            entered.Add(title);
            reach.Follow(content.AuthoredTree(title));
            reach.Follow(content.AllSettings<PlaysetSceneMetadata>().Where(entry => entry.Title == title));
            reach.Follow(cast.Where(person => PlaceOf(person) == title));
        }
    }

    static string PlaceOf(Node person) => person.Get<Character>()?.Place ?? "";

    /// <summary>Settings that no template or scene names. The others count only when what names them is reached.</summary>
    static IEnumerable<Asset> AskedForByCode()
    {
        var named = new ContentReach();
        named.Follow(Game.Content.Templates);
        named.Follow(Game.Content.SceneTitles.Select(Game.Content.AuthoredTree));
        return Game.Content.AllSettings<Asset>()
            .Where(settings => settings is not (PlaysetSceneMetadata or ProductInfo) && !named.Found.Contains(settings));
    }
}
