using Quarn.Attachment;
using Quarn.Characters;
using Quarn.Core;
using Quarn.Locations;
using Quarn.Objects;

namespace Quarn.ContentBuilder;

/// <summary>
/// Finds what a child never meets: kinds of component and things that no place on the map has or can spawn, settings that none
/// uses, and recipes whose foods nobody finds.
/// </summary>
public static class UnplacedKinds
{
    public static int Print(Project project)
    {
        using var game = new Game(new(ContentPack.Open(project.PackFile), project.Cache.Sub("data")) { IsPlaying = false });
        var unplaced = Find().ToList();
        foreach (var subsystem in unplaced.GroupBy(kind => kind.Namespace!.Split('.')[^1], kind => kind.Name))
            Console.WriteLine($"{subsystem.Key}: {string.Join(", ", subsystem)}");
        Console.WriteLine($"{unplaced.Count} kinds of component are in no place on the map.\n");

        var things = Things().Select(thing => thing.Name).ToList();
        Console.WriteLine(string.Join(", ", things));
        Console.WriteLine($"{things.Count} things are in no place on the map.\n");

        var dishes = UncookedRecipes().Select(recipe => recipe.ResultTemplateReference!.Name).ToList();
        Console.WriteLine(string.Join(", ", dishes));
        Console.WriteLine($"{dishes.Count} recipes need a food that is in no place on the map.\n");

        var settings = Reach().UnusedFields().Where(setting => setting.Kind.Assembly == typeof(Game).Assembly).ToList();
        foreach (var kind in settings.GroupBy(setting => setting.Kind.Name, setting => setting.Field))
            Console.WriteLine($"{kind.Key}: {string.Join(", ", kind)}");
        Console.WriteLine($"{settings.Count} settings are empty, zero or off in every place on the map.");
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

    /// <summary>Some are only the pattern for others, or examples in a trying room.</summary>
    static IEnumerable<Template> Things()
    {
        var found = Reach().Found;
        var placed = found.OfType<Item>().Select(item => item.GetTemplate()).Concat(found.OfType<Template>()).ToHashSet();
        return Game.Content.Templates.Where(template => template.Root.Get<Item>() is not null && !placed.Contains(template));
    }

    public static IEnumerable<CombineMap> UncookedRecipes() => CombinationTable.AllCombinations.Except(Cookable(Reach()));

    /// <summary>From the start screen and the map on. Any field that holds a location's title counts as a way there.</summary>
    static ContentReach Reach()
    {
        var reach = new ContentReach(isEnd: static thing => thing is FoodLauncher); // Nobody can catch what it throws.
        var content = Game.Content;
        var locations = PlaysetPlugin.Locations.Select(scene => scene.Title).ToHashSet();
        var cast = content.AuthoredTree(PlaysetPlugin.SideWalkTitle).Children.ToList();
        var entered = new HashSet<string>();

        foreach (var settings in AskedForByCode()) reach.Follow(settings);
        foreach (var title in content.SceneTitles.Except(locations.Append(PlaysetPlugin.SideWalkTitle))) Enter(title);
        foreach (var person in cast.Where(person => !locations.Contains(PlaceOf(person)))) reach.Follow(person);
        while (reach.Found.OfType<string>().Intersect(locations).Except(entered).FirstOrDefault() is { } next) Enter(next);
        foreach (var recipe in Cookable(reach)) reach.Follow(recipe);
        return reach;

        void Enter(string title)
        {
            entered.Add(title);
            reach.Follow(content.AuthoredTree(title));
            reach.Follow(content.AllSettings<PlaysetSceneMetadata>().Where(entry => entry.Title == title));
            reach.Follow(cast.Where(person => PlaceOf(person) == title));
        }
    }

    static List<CombineMap> Cookable(ContentReach reach)
    {
        var foods = reach.Found.OfType<Combineable>().Select(food => food.CombineID).ToHashSet();
        return [.. CombinationTable.AllCombinations.Where(recipe => recipe.IsMadeOf(foods))];
    }

    static string PlaceOf(Node person) => person.Get<Character>()?.Place ?? "";

    /// <summary>Settings that no template or scene names. The others count only when what names them is reached.</summary>
    static IEnumerable<Asset> AskedForByCode()
    {
        var named = new ContentReach();
        named.Follow(Game.Content.Templates);
        named.Follow(Game.Content.SceneTitles.Select(Game.Content.AuthoredTree));
        return Game.Content.AllSettings<Asset>().Where(settings => !named.Found.Contains(settings)
            && settings is not (PlaysetSceneMetadata or ProductInfo or CombinationTable));
    }
}
