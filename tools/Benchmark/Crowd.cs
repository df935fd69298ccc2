using System.Text;

namespace Quarn.Benchmark;

/// <summary>A place three screens wide with 600 real things of three drawings each, 100 of them animated.</summary>
static class Crowd
{
    public const string Title = "Crowd";

    const int Things = 600;
    const int AnimatedEvery = 6;
    const float Width = 64f;

    public static Platform AddTo(Platform platform)
    {
        var drawings = new SvgBundle(platform.Content.Read("art/Playset.svgbundle")).Drawings
            .Select(drawing => drawing.Name).Where(name => !name.Contains('.')).ToArray();
        var templates = Enumerable.Range(0, Things).Select(i => Template(i, drawings[i % drawings.Length]));
        var scene = Enumerable.Range(0, Things)
            .Select(i => $$"""Thing{{i}}: { is: Crowd{{i}}, at: [{{1f + i * (Width - 2f) / Things}}, {{-5.6f + i % 13 * 0.1f}}] }""")
            .Prepend($$"""Place: { is: "Play scene", right: {{Width}}, start: {{Width / 2f}} }""");

        platform = platform with { Content = platform.Content.With([File("templates/crowd.quarn", templates), File($"scenes/{Title}.quarn", scene)]) };
        return platform with { Content = DefaultStates.AddTo(platform, [Title]) };
    }

    // Its body, its shadow and a badge.
    static string Template(int number, string drawing)
    {
        var animator = number % AnimatedEvery == 0 ? """MeshAnimator: { Animation: "Playset/spinning-top", AutoPlay: true, Loop: -1 }""" : "";
        return $$"""
            Crowd{{number}}: {
              is: Thing, drawing: "Playset/{{drawing}}"
              children: { Body: { children: { Badge: { is: Layer, drawing: "Playset/spinning-top.0", {{animator}} } } } }
            }
            """;
    }

    static (string, Func<byte[]>) File(string name, IEnumerable<string> lines) => (name, () => Encoding.UTF8.GetBytes(string.Join('\n', lines)));
}
