namespace Quarn.Substances;

public readonly record struct SerializableLiquid(
    CombineIDEnum CombineID, bool ContainsScience, int Clear, int Smoke, int Fizz, int Foam, byte R, byte G, byte B, byte A)
{
    public bool IsEmpty => Clear + Smoke + Fizz + Foam == 0;

    /// <summary>A liquid that is boiling away is saved as gone: half faded, it would stay for good.</summary>
    public static SerializableLiquid Of(Liquid liquid) => liquid.IsReacting ? Of(new()) : new(
        liquid.CombineID, liquid.ContainsScience, liquid.ClearAmount, liquid.SmokeAmount, liquid.FizzAmount, liquid.FoamAmount,
        ToByte(liquid.LiquidColor.R), ToByte(liquid.LiquidColor.G), ToByte(liquid.LiquidColor.B), ToByte(liquid.LiquidColor.A));

    public SerializableLiquid Exchange(SaveData file) => new(
        file.Enum(CombineID), file.Bool(ContainsScience),
        file.Int(Clear), file.Int(Smoke), file.Int(Fizz), file.Int(Foam),
        file.Byte(R), file.Byte(G), file.Byte(B), file.Byte(A));

    public void Load(Liquid liquid)
    {
        liquid.CombineID = CombineID;
        liquid.ContainsScience = ContainsScience;
        (liquid.ClearAmount, liquid.SmokeAmount, liquid.FizzAmount, liquid.FoamAmount) = (Clear, Smoke, Fizz, Foam);
        liquid.LiquidColor = new(R / 255f, G / 255f, B / 255f, A / 255f);
    }

    static byte ToByte(float channel) => (byte)(Maths.Clamp01(channel) * 255f);
}
