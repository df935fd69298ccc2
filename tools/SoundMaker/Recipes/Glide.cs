namespace Quarn.SoundMaker;

/// <summary>A value that travels through evenly spaced stops while a layer sounds, written "300>600>450".</summary>
public sealed class Glide(params float[] stops)
{
    public static Glide Parse(string text, Func<string, float> parseStop) => new([.. text.Split('>').Select(parseStop)]);

    public Glide Times(float factor) => new([.. stops.Select(stop => stop * factor)]);

    public float At(float progress)
    {
        var place = Math.Clamp(progress, 0f, 1f) * (stops.Length - 1);
        var index = (int)place;
        return index + 1 < stops.Length ? float.Lerp(stops[index], stops[index + 1], place - index) : stops[^1];
    }
}
