using System.Text;

namespace Quarn.Benchmark;

/// <summary>A place three screens wide with 600 real things of three drawings each, 100 of them animated, and 12 lamps.</summary>
static class Crowd
{
    public const string Title = "Crowd";

    const int Things = 600;
    const int AnimatedEvery = 6;
    const int Lamps = 12;
    const float Width = 64f;
    const string Animator = """MeshAnimator: { Animation: "Playset/spinning-top", AutoPlay: true, Loop: -1 }""";

    public static Platform AddTo(Platform platform)
    {
        var drawings = new SvgBundle(platform.Content.Read("art/Playset.svgbundle")).Drawings
            .Select(drawing => drawing.Name).Where(name => !name.Contains('.')).ToArray();
        var numbers = Enumerable.Range(0, Things);
        var templates = numbers.Select(number => Template(number, drawings[number % drawings.Length]));
        var scene = numbers.Select(Placed).Concat(Enumerable.Range(0, Lamps).Select(Lamp))
            .Prepend($$"""Place: { is: "Play scene", right: {{Width}}, start: {{Width / 2f}} }""");

        var content = platform.Content.With([File("templates/crowd.quarn", templates), File($"scenes/{Title}.quarn", scene)]);
        return platform with { Content = DefaultStates.AddTo(platform with { Content = content }, [Title]) };
    }

    // Its body, its shadow and a badge.
    static string Template(int number, string drawing) => $$"""
        Crowd{{number}}: {
          is: Thing, drawing: "Playset/{{drawing}}"
          children: { Body: { children: {
            Badge: { is: Layer, drawing: "Playset/spinning-top.0", {{(number % AnimatedEvery == 0 ? Animator : "")}} }
          } } }
        }
        """;

    static string Placed(int number)
    {
        var (x, y) = (1f + number * (Width - 2f) / Things, -5.6f + number % 13 * 0.1f);
        return $$"""Thing{{number}}: { is: Crowd{{number}}, at: [{{x}}, {{y}}] }""";
    }

    static string Lamp(int number) =>
        $$"""Lamp{{number}}: { is: "Ceiling lamp", starts: On, at: [{{(number + 0.5f) * Width / Lamps}}, 0] }""";

    static (string, Func<byte[]>) File(string name, IEnumerable<string> lines) =>
        (name, () => Encoding.UTF8.GetBytes(string.Join('\n', lines)));
}
