namespace Quarn.Objects;

/// <summary>The record of a thing with memory of its own. A kind adds its fields, and how a thing gives and takes them.</summary>
public abstract class RecordOf<T> : SerializableBaseCC where T : ComponentContainer
{
    public sealed override void Save()
    {
        Save((T)Live);
        base.Save();
    }

    public sealed override void Load()
    {
        Load((T)Live);
        base.Load();
    }

    protected sealed override void Exchange(SaveData file)
    {
        ExchangeOwn(file);
        base.Exchange(file);
    }

    /// <summary>Hands the record's own fields to the file or takes them from it, always in this order.</summary>
    protected abstract void ExchangeOwn(SaveData file);

    protected abstract void Save(T thing);

    protected abstract void Load(T thing);
}
