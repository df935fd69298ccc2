/*
 * Works by recursive descent: Sum calls Product, Product calls Factor, and Factor calls Sum again
 * inside brackets, so * and / bind tighter than + and -. All three move one shared position
 * forward through the text. Evaluate is the way in, and sends a word that is no formula straight
 * to Number.
 */
using System.Globalization;

namespace Quarn.Engine;

/// <summary>Works out a number, or a sum in round brackets with + - * and /.</summary>
sealed class Formula(Word word)
{
    readonly string text = word.Text.Replace(" ", "");
    int position;

    public static double Evaluate(Value value)
    {
        var word = value as Word ?? throw value.Mistake("A number should stand here.");
        if (word.Form != WordForm.Formula) return Number(word.Text, word);

        // The parser hands over a formula with its outer brackets, so a single Factor reads it
        // whole.
        var result = new Formula(word).Factor();
        // Dividing a double by zero does not throw but gives infinity or NaN, which is caught
        // here.
        return double.IsFinite(result) ? result : throw word.Mistake($"{word.Text} divides by zero.");
    }

    static double Number(string text, Word word) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw word.Mistake($"\"{word.Text}\" is no number.");

    double Sum()
    {
        var sum = Product();
        while (true)
        {
            if (Skip('+')) sum += Product();
            else if (Skip('-')) sum -= Product();
            else return sum;
        }
    }

    double Product()
    {
        var product = Factor();
        while (true)
        {
            if (Skip('*')) product *= Factor();
            else if (Skip('/')) product /= Factor();
            else return product;
        }
    }

    double Factor()
    {
        if (Skip('-')) return -Factor();
        if (Skip('('))
        {
            var inner = Sum();
            return Skip(')') ? inner : throw word.Mistake($"{word.Text} is no sum.");
        }

        var start = position;
        while (position < text.Length && (char.IsAsciiDigit(text[position]) || text[position] == '.')) position++;
        // In (2+) no digit follows the plus, so the slice is empty and Number reports the word.
        return Number(text[start..position], word);
    }

    bool Skip(char expected)
    {
        if (position >= text.Length || text[position] != expected) return false;

        position++;
        return true;
    }
}
