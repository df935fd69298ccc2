/*
 * Walks once through the text by recursive descent: ReadMap and ReadRow call ReadValue for what
 * they hold, and it picks map, row or word by the next character. The methods share position and
 * line, so a Parser serves for one text. Each Read method leaves position just behind what it has
 * read, and the first mistake ends the reading with a ContentException.
 */
using System.Text;

namespace Quarn.Engine;

/// <summary>Reads a .quarn file: JSON in which outer braces, commas and most quotes may be left out, with // comments.</summary>
sealed class Parser(string text, string file)
{
    const char End = '\0';

    int position;
    int line = 1;

    SourceLine Here => new(file, line);

    char Next => position < text.Length ? text[position] : End;

    public static Map Parse(string text, string file) => new Parser(text, file).ReadMap(End);

    Value ReadValue()
    {
        SkipBlanks();
        return Skip('{') ? ReadMap('}') : Skip('[') ? ReadRow() : ReadWord();
    }

    Map ReadMap(char closer)
    {
        // Made before its entries are read, so that it carries the line where it opens.
        var map = new Map([], Here);
        while (!Closes(closer, map))
        {
            var key = ReadWord();
            // No blanks are skipped before this, so the colon must touch its key.
            if (!Skip(':')) throw key.Mistake($"A colon should follow \"{key.Text}\". Does a name with spaces lack its quotes?");
            if (!map.Entries.TryAdd(key.Text, ReadValue())) throw key.Mistake($"\"{key.Text}\" stands here twice.");
        }
        return map;
    }

    Row ReadRow()
    {
        List<Value> items = [];
        var row = new Row(items, Here);
        while (!Closes(']', row)) items.Add(ReadValue());
        return row;
    }

    Word ReadWord()
    {
        if (Skip('"')) return ReadQuoted();
        if (Next == '(') return ReadFormula();

        // A slash does not end a word: a//b is one word, and a comment opens only where blanks are
        // skipped.
        var start = position;
        while (Next != End && !char.IsWhiteSpace(Next) && !",:[]{}()\"".Contains(Next)) position++;
        if (position == start)
            throw new ContentException(Next == End ? "The file ends too early." : $"\"{Next}\" cannot stand here.", Here);
        return new(text[start..position], WordForm.Bare, Here);
    }

    Word ReadQuoted()
    {
        var word = new StringBuilder();
        for (; !Skip('"'); position++)
        {
            if (Next is End or '\n') throw new ContentException("This text lacks its closing quote.", Here);
            // The character after a backslash is taken as it is, so an escaped quote does not
            // close the text; n alone becomes a line break.
            word.Append(Skip('\\') && Next == 'n' ? '\n' : Next);
        }
        return new(word.ToString(), WordForm.Quoted, Here);
    }

    Word ReadFormula()
    {
        var start = position;
        var depth = 0;
        do
        {
            if (Next is End or '\n') throw new ContentException("This formula lacks its closing bracket.", Here);
            // For (2*(3+1)) the depth runs 1, 2, 1, 0, and the outer brackets stay in the word.
            depth += Next switch { '(' => 1, ')' => -1, _ => 0 };
            position++;
        } while (depth > 0);
        return new(text[start..position], WordForm.Formula, Here);
    }

    bool Closes(char closer, Value opened)
    {
        SkipBlanks();
        if (Next == End && closer != End) throw opened.Mistake($"What opens here lacks its closing {closer}.");
        return Skip(closer);
    }

    bool Skip(char expected)
    {
        if (Next != expected) return false;

        position++;
        return true;
    }

    void SkipBlanks()
    {
        while (true)
        {
            if (text.AsSpan(Math.Min(position, text.Length)).StartsWith("//"))
                while (Next is not (End or '\n')) position++;
            // Commas count as blanks, so [1 2] and [1,,2] read alike.
            if (Next != ',' && !char.IsWhiteSpace(Next)) return;
            if (Next == '\n') line++;
            position++;
        }
    }
}
