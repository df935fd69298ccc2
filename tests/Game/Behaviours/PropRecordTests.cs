/*
 * Pins the saved byte layout of props, so that a changed field order or size shows up as a failed
 * row. Each row builds one prop, saves the world, writes the prop's container to bytes and
 * compares the start of the body as hex.
 */
namespace Quarn.Tests;

public sealed class PropRecordTests
{
    /// <summary>
    /// The 3 is written as a little-endian int, 03000000.
    /// </summary>
    const string Stepper = """StepTappable: { Enabled: true, Animator: Body, Animation: "Playset/cake", CurrentFrame: 3 }""";
    /// <summary>
    /// A position follows as two little-endian floats: 1 is 0000803F and -2 is 000000C0.
    /// </summary>
    const string Scenery = """is: Prop, drawing: "Kit/window-cottage", EffectObject: null""";

    // A part that is not enabled writes "on, disabled" if it is a toggle, and else zeros.
    [Theory]
    [InlineData("""is: "Ceiling lamp", starts: On""", "0101 01")]
    [InlineData(
        """is: "Light switch", starts: On, LightSource: {}, EffectObject: { LightComponent: "." }""", "0101 00000000 01 00")]
    [InlineData("""is: "Sliding cabinet", EffectObject: { Tappable: { State: On } }""", "0101 00000000 00 01")]
    [InlineData("""is: "Sliding cabinet" """, "0001 00000000 00 00")]
    [InlineData($$"""is: "Animated prop", frames: "Playset/cake", EffectObject: { {{Stepper}} }""", "0100 03000000 00 00")]
    [InlineData($$"""{{Scenery}}, SceneObject: {}""", "0100 00000000 00000000")]
    [InlineData(
        $$"""{{Scenery}}, at: [1, -2], SceneObject: { Tappable: { Enabled: true }, Drag: { Enabled: true } }""",
        "0001 0000803F 000000C0")]
    [InlineData("is: Inside, rim: 1, width: 1", "01")]
    public void A_record_begins_with_the_bytes_of_its_parts(string prop, string hex)
    {
        using var game = PropScene.With($"Prop: {{ {prop} }}");
        OvraSerialization.Instance.SaveWorld(true);

        var written = SaveDataWriter.ToBytes(game.Get<ComponentContainer>("Prop").MySICC!.Write);

        // Constructing the reader consumes the header, so its position marks where the body begins
        // whatever the header's length.
        var afterHeader = written[new SaveDataReader(written, "Test").Position..];
        // Only the beginning is compared, so later bytes are free to change. The hex must be in
        // capitals, as ToHexString writes it.
        Assert.StartsWith(hex.Replace(" ", ""), Convert.ToHexString(afterHeader));
    }
}
