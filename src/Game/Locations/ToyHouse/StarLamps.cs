namespace Quarn.Locations;

/// <summary>A row of stars that shows how many toys are on the stand. Each rings a note of its own as it lights up.</summary>
public sealed class StarLamps : Component, IChecksContent
{
    /// <summary>The lit looks, from the first that lights up.</summary>
    [Authored] public Node[] Lamps = [];

    [Authored] public SoundClip[] Notes = [];

    [Reported] public int LitCount { get; private set; }

    public void CheckContent(Action<string> complain)
    {
        if (Notes.Length != Lamps.Length) complain("Each of the Lamps needs one of the Notes.");
    }

    public void Light(int count, bool silently)
    {
        count = Math.Min(count, Lamps.Length);
        if (count == LitCount) return;

        if (count > LitCount && !silently) AudioManager.Play(Notes[count - 1]);
        LitCount = count;
        for (var i = 0; i < Lamps.Length; i++) Lamps[i].SetActiveAndRestack(i < count);
    }
}
