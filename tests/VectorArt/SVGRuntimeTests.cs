/*
 * Checks how the runtime loads bundles, keeps them and finds drawings in them. It is given
 * OpenBundle in place of real files and a list to log to, so "reads" shows which loads were not
 * met from memory and "errors" what was logged.
 */
namespace Quarn.Tests.VectorArt;

public sealed class SVGRuntimeTests
{
    readonly List<string> reads = [];
    readonly List<string> errors = [];
    readonly SVGRuntime runtime;

    public SVGRuntimeTests() => runtime = new(OpenBundle, errors.Add);

    /// <summary>
    /// CBF43926 is the standard check value of CRC-32 for these nine digits.
    /// </summary>
    [Fact]
    public void Names_are_known_by_the_common_checksum() => Assert.Equal(0xCBF43926, Crc32.Of("123456789"));

    [Fact]
    public void The_shared_bundle_stays_while_the_others_replace_each_other()
    {
        foreach (var name in new[] { "Playset", "Home", "Home", "playset", "Playset", "Home" }) runtime.LoadBundle(name);

        // Six loads need four reads. The second Home is still held, "playset" counts as another
        // name and pushes Home out, and Playset has stayed throughout, so just the last Home is
        // read again.
        Assert.Equal(["Playset", "Home", "playset", "Home"], reads);
    }

    [Theory]
    [InlineData("Missing")]
    [InlineData("CutOff")]
    public void A_bundle_that_cannot_be_read_is_logged_and_its_slot_keeps_what_it_held(string name)
    {
        var home = runtime.LoadBundle("Home");

        Assert.Null(runtime.ConvertToMeshFromBundle(name, Crc32.Of("thing"), SVGToleranceLevel.Default));

        Assert.Contains($"{name}.svgbundle", Assert.Single(errors));
        // The same object comes back, so the failed load did not empty the slot.
        Assert.Same(home, runtime.LoadBundle("Home"));
    }

    [Theory]
    [InlineData("Home", "thing", true)]
    [InlineData("Home", "other", false)]
    [InlineData("", "thing", false)]
    public void Only_a_drawing_that_is_in_the_bundle_converts(string bundle, string name, bool converts) =>
        Assert.Equal(converts, runtime.ConvertToMeshFromBundle(bundle, Crc32.Of(name), SVGToleranceLevel.HighDetail) != null);

    SvgBundle? OpenBundle(string name)
    {
        reads.Add(name);
        return name switch
        {
            "Missing" => null,
            "CutOff" => new(Svgs.Bundle(Svgs.Square)[..^1]),
            _ => new(Svgs.Bundle(Svgs.Square)),
        };
    }
}
