namespace Quarn.Engine;

/// <summary>The live components that have one kind of hook, by step order and then by order of turning on.</summary>
sealed class HookList<T> where T : class
{
    readonly record struct Entry(Component Component, T Hook, int Turn, int Order)
    {
        public bool IsCurrent => Component.IsLive && Component.Turn == Turn;
    }

    readonly List<Entry> entries = [];
    bool isUntidy;

    public void Offer(Component component, int order)
    {
        if (component is not T hook) return;

        entries.Add(new(component, hook, component.Turn, order));
        isUntidy = true;
    }

    /// <summary>Calls every live component. One that joins during the pass is called in it, last.</summary>
    public void CallAll(Action<T, float> call, float dt)
    {
        if (isUntidy) Tidy();

        for (var i = 0; i < entries.Count; i++)
        {
            var entry = entries[i];
            if (entry.IsCurrent) entry.Component.StartIfDue();
            if (!entry.IsCurrent)
            {
                isUntidy = true;
                continue;
            }

            try
            {
                call(entry.Hook, dt);
            }
            catch (Exception error)
            {
                Log.Exception(error, entry.Component.ToString());
            }
        }
    }

    public void Clear() => entries.Clear();

    // An insertion sort: stable, free of garbage, and quick on a list that is nearly in order.
    void Tidy()
    {
        entries.RemoveAll(static entry => !entry.IsCurrent);
        for (var i = 1; i < entries.Count; i++)
        {
            var entry = entries[i];
            var place = i;
            for (; place > 0 && entries[place - 1].Order > entry.Order; place--) entries[place] = entries[place - 1];
            entries[place] = entry;
        }
        isUntidy = false;
    }
}
