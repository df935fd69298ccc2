/*
 * Turns one parsed value into a boxed value of the type asked for, which alone decides how the
 * text is read. ValueReader tries TryRead before anything else and goes on to other readings when
 * it gives null. Text that doesn't fit the type throws a mistake that carries the value's place.
 */
namespace Quarn.Engine;

/// <summary>Reads the values that refer to nothing: booleans, numbers, texts, enums, vectors and colours.</summary>
static class PlainValues
{
    /// <summary>Null when the type is not one of these.</summary>
    public static object? TryRead(Value value, Type type)
    {
        if (type.IsEnum) return Enum.ToObject(type, Choice(value, type));
        if (type == typeof(string)) return value.AsText();
        // Must stand before the test for primitives, because bool is one and would be read as a
        // number.
        if (type == typeof(bool)) return Truth(value);
        if (type.IsPrimitive) return Number(value, type);
        if (type == typeof(Vector2)) return Vector(value, 2, 0f).XY;
        if (type == typeof(Vector3)) return Vector(value, 3, 0f);
        if (type == typeof(Vector4)) return new Vector4(Numbers(value, 4, 4));
        if (type == typeof(Color)) return Colour(value);
        if (type == typeof(Color32)) return (Color32)Colour(value);
        if (type == typeof(LayerMask)) return LayerMask.Of([.. Items(value).Select(layer => (int)Number(layer, typeof(int)))]);
        return null;
    }

    /// <summary>One value stands for a list of one.</summary>
    public static IReadOnlyList<Value> Items(Value value) => value is Row row ? row.Items : [value];

    public static bool Truth(Value value) => bool.TryParse(value.AsText(), out var truth)
        ? truth
        : throw value.Mistake($"\"{value.AsText()}\" should be true or false.");

    /// <summary>
    /// Takes two numbers up to the most allowed: [3, 4] with a missingZ of 1 gives (3, 4, 1).
    /// </summary>
    public static Vector3 Vector(Value value, int most, float missingZ)
    {
        var numbers = Numbers(value, 2, most);
        return new(numbers[0], numbers[1], numbers.Length > 2 ? numbers[2] : missingZ);
    }

    static object Number(Value value, Type type)
    {
        var number = Formula.Evaluate(value);
        // Checked before converting, because the conversion rounds: 2.5 would quietly become 2 in
        // an int. A whole number that doesn't fit, such as 300 for a byte, fails in the conversion
        // instead.
        if (type != typeof(float) && type != typeof(double) && !double.IsInteger(number))
            throw value.Mistake($"{number} should be a whole number.");

        try
        {
            return Convert.ChangeType(number, type);
        }
        catch (OverflowException)
        {
            throw value.Mistake($"{number} is too large or too small here.");
        }
    }

    static float[] Numbers(Value value, int least, int most) =>
        value is Row { Items: var items } && items.Count >= least && items.Count <= most
            ? [.. items.Select(item => (float)Formula.Evaluate(item))]
            : throw value.Mistake($"{(least == most ? least : $"{least} or {most}")} numbers in [ ] should stand here.");

    /// <summary>
    /// The 1 at the end becomes the fourth number when only three are written.
    /// </summary>
    static Color Colour(Value value) =>
        value is Word word ? Color.Parse(word.Text) : Color.From(new([.. Numbers(value, 3, 4), 1f]));

    static long Choice(Value value, Type type)
    {
        // Names in a row are joined bit by bit, so flags worth 2 and 4 give 6, and an empty row
        // gives 0.
        if (value is Row flags) return flags.Items.Aggregate(0L, (all, flag) => all | Choice(flag, type));

        var name = value.AsText();
        return Enum.TryParse(type, name, ignoreCase: true, out var choice)
            ? Convert.ToInt64(choice)
            : throw value.Mistake($"\"{name}\" is no {type.Name}. There are: {string.Join(", ", Enum.GetNames(type))}.");
    }
}
