namespace Quarn.Tests;

/// <summary>Two saved places, "House" and "Park", a screen wide, with a cast of their own.</summary>
sealed class Household : IDisposable
{
    public const float Floor = -5f;

    const string Product = """product: { kind: ProductInfo, Scenes: [Intro, Start, "Locations/House", "Locations/Park"] }""";
    const string Empty = "Place: { is: \"Play scene\", right: 21.4 }\n";

    /// <param name="cast">The list of the cast; see <see cref="Person"/>.</param>
    public Household(string cast, string house = "", string templates = "", string first = "House")
    {
        Play = new(
            ("settings/product.quarn", Product),
            ("scenes/SideWalk.quarn", cast), ("scenes/House.quarn", Empty + house), ("scenes/Park.quarn", Empty),
            ("templates/test.quarn", templates));
        Do($"goto '{first}'");
    }

    public TestGame Play { get; }

    public Character this[string name] => Things.Find(name).Need<Character>();

    public static string Person(string name, float x, float y = Floor, string place = "House", string? look = null) =>
        FormattableString.Invariant($"{name}: {{ is: {look ?? name}, at: [{x}, {y}], Character: {{ Place: {place} }} }}\n");

    public static Item Thing(string name) => Things.Find(name).Need<Item>();

    /// <summary>Plays lines of a robot script, which may be parted by semicolons and use single quotes.</summary>
    public void Do(string script) => Play.Robot.Play(script.Replace(';', '\n').Replace('\'', '"'));

    public void Dispose() => Play.Dispose();
}
