namespace Quarn.Navigation;

/// <summary>Builds the districts, and keeps the one in view and its two neighbours on the strip, so that it never ends.</summary>
public sealed class GlobeMapDistrictManager : Component, IBeatListener
{
    [Authored] public GlobeMapScroller Scroller = null!;

    const float SecondsToScroll = 1.35f;

    readonly List<GlobeDistrict> districts = [];
    int? shownAround;
    int reportedIndex;

    /// <summary>Another district has become the one nearest the middle.</summary>
    public event Action? DistrictChanged;

    /// <summary>All districts in the order of the map, including the parked ones.</summary>
    public IReadOnlyList<GlobeDistrict> Districts => districts;

    public DistrictLoop Loop => new(districts.Count);

    /// <summary>0 with the first district in the middle of the view, 1 with the second, and so on around the globe.</summary>
    public float LoopedIndex => Scroller.Position / GlobeDistrict.Width;

    public GlobeDistrict Closest => At(ClosestLoopedIndex);

    /// <summary>The closest district, and the neighbour that the view is on its way to.</summary>
    public DistrictBlend Blend
    {
        get
        {
            var closest = ClosestLoopedIndex;
            var way = LoopedIndex - ClosestLoopedIndex;
            return new(At(closest), At(way < 0f ? closest - 1 : closest + 1), MathF.Abs(way));
        }
    }

    public int ClosestIndex => Loop.Unlooped(ClosestLoopedIndex);

    int ClosestLoopedIndex => (int)MathF.Round(LoopedIndex);

    /// <summary>Builds these districts, destroying the previous ones.</summary>
    public void ReloadMap(IEnumerable<District> wanted)
    {
        foreach (var old in Scroller.Strip.GetAllInChildren<GlobeDistrict>(includeInactive: true)) old.Node.DestroyAtOnce();
        districts.Clear();
        districts.AddRange(wanted.Select(district => district.Build(Scroller.Strip)));
        LayOut();
    }

    /// <summary>Takes a district off the strip, so that it can arrive.</summary>
    public void TakeOut(GlobeDistrict district)
    {
        district.Park();
        districts.Remove(district);
        LayOut();
    }

    /// <summary>Puts a district that has arrived on the strip, in the middle of the view.</summary>
    public void OnDistrictInserted(GlobeDistrict district, int index)
    {
        districts.Insert(index, district);
        Scroller.JumpTo(index * GlobeDistrict.Width);
        Scroller.ResetMovement();
        LayOut();
    }

    /// <summary>Glides to the nearest district.</summary>
    public void StopScrolling() => ScrollToLoopedIndex(ClosestLoopedIndex, animated: true);

    public void ScrollToDistrict(District district, bool animated)
    {
        var index = districts.FindIndex(shown => shown.Data == district);
        if (index < 0) Log.Error($"oh my, can't scroll to district {district.Name} because it is not unlocked");
        else ScrollToInterpolatedDistrictIndex(index, LoopSelection.Closest, animated);
    }

    public void ScrollToInterpolatedDistrictIndex(float index, LoopSelection selection, bool animated) =>
        ScrollToLoopedIndex(Loop.Find(index, LoopedIndex, selection), animated);

    public void ScrollToLoopedIndex(float loopedIndex, bool animated)
    {
        if (animated) Scroller.MoveTo(loopedIndex * GlobeDistrict.Width, SecondsToScroll);
        else Scroller.JumpTo(loopedIndex * GlobeDistrict.Width);
        UpdateDistricts();
    }

    public void UpdateDistricts()
    {
        var middle = ClosestLoopedIndex;
        if (shownAround == middle) return;

        shownAround = middle;
        foreach (var district in districts)
            if (district != At(middle - 1) && district != At(middle) && district != At(middle + 1)) district.Park();

        // The middle one is shown last: with fewer than three districts it is also a neighbour, and must end up in the middle.
        foreach (var index in (ReadOnlySpan<int>)[middle - 1, middle + 1, middle]) At(index).Show(index * GlobeDistrict.Width);
        if (reportedIndex == ClosestIndex) return;

        reportedIndex = ClosestIndex;
        DistrictChanged?.Invoke();
    }

    public void Beat(int beatCount)
    {
        foreach (var district in districts)
            if (district.IsShown) district.Beat();
    }

    public GlobeDistrict At(int loopedIndex) => districts[Loop.Unlooped(loopedIndex)];

    void LayOut()
    {
        for (var i = 0; i < districts.Count; i++) districts[i].SetColors(At(i + 1));
        shownAround = null;
        UpdateDistricts();
    }
}

/// <param name="Progress">0 with the centre district in the middle of the view, 0.5 halfway to the neighbour.</param>
public readonly record struct DistrictBlend(GlobeDistrict Center, GlobeDistrict Neighbor, float Progress)
{
    public float Of(Func<GlobeDistrict, float> value) => Maths.Lerp(value(Center), value(Neighbor), Progress);

    public Color Of(Func<GlobeDistrict, Color> value) => Color.Lerp(value(Center), value(Neighbor), Progress);
}
