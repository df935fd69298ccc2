namespace Quarn.Engine;

/// <summary>A piece of a content file, with the place where it stands. Never changed once made.</summary>
abstract record Value(SourceLine Where)
{
    public bool IsNull => this is Word { Form: WordForm.Bare, Text: "null" };

    public ContentException Mistake(string message) => new(message, Where);

    public string AsText() => (this as Word)?.Text ?? throw Mistake("A single word or text should stand here.");

    public Map AsMap() => this as Map ?? throw Mistake("Something in { } should stand here.");
}

enum WordForm { Bare, Quoted, Formula }

sealed record Word(string Text, WordForm Form, SourceLine Where) : Value(Where);

sealed record Row(IReadOnlyList<Value> Items, SourceLine Where) : Value(Where);

sealed record Map(OrderedDictionary<string, Value> Entries, SourceLine Where) : Value(Where)
{
    /// <summary>Null when the key is missing or null.</summary>
    public Value? this[string key] => Entries.GetValueOrDefault(key) is { IsNull: false } value ? value : null;

    /// <summary>Maps are joined key by key, in the order of the one below; everything else is replaced.</summary>
    public static Value Overlay(Value below, Value above)
    {
        if (below is not Map under || above is not Map over) return above;
        if (over["kind"] is Word kind && kind.Text != (under["kind"] as Word)?.Text) return above;

        var entries = new OrderedDictionary<string, Value>(under.Entries);
        foreach (var (key, value) in over.Entries)
            entries[key] = entries.TryGetValue(key, out var old) ? Overlay(old, value) : value;
        return new Map(entries, over.Where);
    }

    public Map Without(string key)
    {
        if (!Entries.ContainsKey(key)) return this;

        var entries = new OrderedDictionary<string, Value>(Entries);
        entries.Remove(key);
        return new(entries, Where);
    }
}
