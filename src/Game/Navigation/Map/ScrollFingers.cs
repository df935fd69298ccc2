namespace Quarn.Navigation;

/// <summary>The fingers on the map. The newest leads; when it lifts, the one before goes on from where it is.</summary>
sealed class ScrollFingers
{
    readonly List<(int Finger, float X)> held = [];

    public bool IsEmpty => held.Count == 0;

    public void Add(int finger, float x)
    {
        Remove(finger);
        held.Add((finger, x));
    }

    /// <returns>How far this pulls the map.</returns>
    public float Move(int finger, float x)
    {
        var index = IndexOf(finger);
        if (index < 0) return 0f;

        var pull = index == held.Count - 1 ? x - held[index].X : 0f;
        held[index] = (finger, x);
        return pull;
    }

    public void Remove(int finger)
    {
        var index = IndexOf(finger);
        if (index >= 0) held.RemoveAt(index);
    }

    int IndexOf(int finger)
    {
        var index = held.Count - 1;
        while (index >= 0 && held[index].Finger != finger) index--;
        return index;
    }
}
