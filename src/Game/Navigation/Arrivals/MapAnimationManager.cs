/*
 * Steps the work that brings new districts and houses onto the map. Callers queue it through
 * InsertDistrict, ScheduleImmediateMapInsertion and QueueBuildingAnimation. LateUpdate then
 * carries it on in a fixed order: the running arrival, queued insertions, the immediate one, and
 * last the groups of houses. Whether anything runs is derived from those queues and
 * RunningAnimation, so BlockInput has to follow a change to them. If a step throws, all the work
 * is dropped and the map is rebuilt.
 */
namespace Quarn.Navigation;

/// <summary>Runs the map's arrivals one after another, districts before single houses, and blocks touches meanwhile.</summary>
public sealed class MapAnimationManager : Component, ILateUpdate
{
    enum ContainerState { Idle = 0, Scrolling = 1, WaitingForRunningAnimations = 2 }

    [Authored] public GlobeMapController Map = null!;
    [Authored] public RandomizedAudioClip? EnvironmentAppearBig;
    [Authored] public RandomizedAudioClip? EnvironmentAppearSmall;
    [Authored] public SoundClip? SkylineAudioClip;
    [Authored] public SoundClip? AnimationCompleteAudioClip;
    [Authored] public ScaleUpDistrictSettings BaseScaleUpSettings = null!;
    [Authored] public BasicAppearSettings BasePoofSettings = null!;
    [Authored] public LocationAnimationSettings BaseLocationAnimationSettings = null!;

    /// <summary>Its children Front and Back each have a <see cref="MeshAnimator"/>.</summary>
    [Authored] public Template ScaffoldAnimationTemplate = null!;

    /// <summary>Celebrates on each house in view when all is done.</summary>
    [Authored] public Template? FinishedParticles;

    const float SecondsBeforeRumble = 1.5f;
    const float FirstHouseDelay = 0.3f;
    const float SecondsBetweenHouses = 0.4f;
    const float SecondsBetweenSmallSounds = 0.05f;

    readonly Queue<Insertion> pendingInsertions = [];
    readonly List<HouseGroup> pendingHouses = [];
    /// <summary>
    /// Holds a single request: a second one made before the first is taken up replaces it. Null
    /// means none, because 0 is an index too.
    /// </summary>
    int? immediateInsertion;
    bool isReportedAsRunning;
    float lastSmallSoundAt = float.NegativeInfinity;

    public event Action? AnimationStarted;

    public event Action? AnimationFinished;

    /// <summary>The arrival in progress. It decides the sky's colour and the light.</summary>
    public ScaleUpDistrictAnimation? RunningAnimation { get; private set; }

    /// <summary>A district is arriving, and the map must not lay out its strip.</summary>
    public bool IsRunningAnimationStep => pendingInsertions.Count > 0 || RunningAnimation is not null;

    public bool IsRunningAnimation => IsRunningAnimationStep || pendingHouses.Count > 0 || immediateInsertion is not null;

    // Before the drawings are bent to where the districts now stand.
    protected override int UpdateOrder => StepOrders.Things;

    GlobeMapDistrictManager Districts => Map.DistrictManager;

    /// <param name="district">Is parked, and not on the strip.</param>
    public void InsertDistrict(GlobeDistrict district, int index)
    {
        pendingInsertions.Enqueue(new(district, index));
        BlockInput();
    }

    /// <summary>Lets a district that is on the strip arrive anew, in the next step and without scrolling to it.</summary>
    public void ScheduleImmediateMapInsertion(int index)
    {
        immediateInsertion = index;
        BlockInput();
    }

    public void QueueBuildingAnimation(MapLocationSlot slot, GlobeDistrict district)
    {
        if (slot.Node.Get<MapLocationAnimation>() is not { } animation) return;

        var group = pendingHouses.Find(group => group.District == district);
        if (group is null)
        {
            group = new(district);
            pendingHouses.Add(group);
        }
        // Preparing a house twice would put up a second scaffold and lose hold of the first.
        if (group.Animations.Contains(animation)) return;

        animation.PrepareAnimation();
        // The houses of a group start after 0.3, 0.7, 1.1 seconds and so on. The time runs only
        // once the group's scrolling is over, because UpdateAnimation is not called before.
        animation.Delay = FirstHouseDelay + SecondsBetweenHouses * group.Animations.Count;
        group.Animations.Add(animation);
        BlockInput();
    }

    public void PlayEnvironmentAppearSound(Node source, bool big)
    {
        // A small sound within 0.05 seconds of the last small one is dropped. Big ones are not
        // held back, and do not delay the small ones either.
        if (!big && Game.Time.Now - lastSmallSoundAt < SecondsBetweenSmallSounds) return;
        if (!big) lastSmallSoundAt = Game.Time.Now;

        var clip = (big ? EnvironmentAppearBig : EnvironmentAppearSmall)?.GetClip();
        var volume = Game.Random.Range(0.3f, 0.4f) * (big ? 1.3f : 1f);
        var sound = AudioParams.Create(clip, source, volume, pitch: Game.Random.Range(0.98f, 1.02f));
        sound.Parameters.Priority = big ? 50 : 128;
        AudioManager.Play(sound);
    }

    public void PlaySkylineSound() => AudioManager.Play(SkylineAudioClip);

    public void LateUpdate(float dt)
    {
        // Compares with what was last reported, so AnimationStarted comes before the first step of
        // work and AnimationFinished one step after the last. Work queued in between prolongs the
        // run without raising either event.
        ReportChange();
        if (!IsRunningAnimation) return;

        try
        {
            Advance(dt);
            // Something was still running when this step began, so this is true just once, at the
            // end of a run.
            if (!IsRunningAnimation) Celebrate();
        }
        catch
        {
            GiveUp();
            throw;
        }
        finally
        {
            BlockInput();
        }
    }

    protected override void Removed() => TouchParserManager.Existing?.Block.Unlock(this);

    void BlockInput() => TouchParserManager.Instance.Block.Set(this, IsRunningAnimation);

    void ReportChange()
    {
        if (isReportedAsRunning == IsRunningAnimation) return;

        isReportedAsRunning = IsRunningAnimation;
        (isReportedAsRunning ? AnimationStarted : AnimationFinished)?.Invoke();
    }

    void Advance(float dt)
    {
        if (RunningAnimation is { } arrival)
        {
            arrival.UpdateAnimation(dt);
            if (!arrival.IsComplete) return;

            arrival.Finish();
            RunningAnimation = null;
            Map.EnableScrollHint();
        }

        // Also reached in the step in which an arrival finishes, so its insertion is completed
        // without a further wait. Houses get their turn only when no district is waiting, even if
        // their group has already begun.
        if (pendingInsertions.TryPeek(out var insertion)) Advance(insertion, dt);
        else if (immediateInsertion is { } index) InsertAtOnce(index);
        else if (pendingHouses is [var group, ..]) Advance(group, dt);
    }

    void InsertAtOnce(int index)
    {
        immediateInsertion = null;
        Districts.ScrollToLoopedIndex(index, animated: false);
        // This district already has its place on the strip, so its neighbours are one index away
        // on either side.
        Grow(Districts.At(index), Districts.At(index - 1), Districts.At(index + 1));
    }

    void Advance(Insertion insertion, float dt)
    {
        var (district, index) = insertion;
        switch (insertion.State)
        {
            case ContainerState.Idle:
                // Halfway between the two districts that are to part: for index 3 it scrolls to
                // 2.5, between 2 and 3.
                Districts.ScrollToLoopedIndex(index - 0.5f, animated: true);
                insertion.State = ContainerState.Scrolling;
                break;
            case ContainerState.Scrolling when !Map.Scroller.IsIdle:
                // The map does not lay out its strip during an insertion, so the scroll and the
                // layout are driven from here.
                Map.Scroller.UpdateScroll(dt);
                Districts.UpdateDistricts();
                break;
            case ContainerState.Scrolling:
                district.Show(Map.Scroller.Position);
                // The newcomer is not on the strip yet, so the district now at its index is the
                // neighbour on its right.
                Grow(district, Districts.At(index - 1), Districts.At(index));
                insertion.State = ContainerState.WaitingForRunningAnimations;
                break;
            default:
                // Reached only after the arrival is done, because Advance returns early while it
                // runs. The insertion stayed in the queue until now to keep IsRunningAnimationStep
                // true throughout.
                pendingInsertions.Dequeue();
                Districts.OnDistrictInserted(district, index);
                break;
        }
    }

    void Advance(HouseGroup group, float dt)
    {
        switch (group.State)
        {
            case ContainerState.Idle:
                Districts.ScrollToDistrict(group.District.Data, animated: true);
                group.State = ContainerState.Scrolling;
                break;
            case ContainerState.Scrolling:
                // Only waits, unlike an insertion: IsRunningAnimationStep is false by now, so the
                // map is free to lay out its strip.
                if (Map.Scroller.IsIdle) group.State = ContainerState.WaitingForRunningAnimations;
                break;
            default:
                foreach (var animation in group.Animations) animation.UpdateAnimation(dt);
                // The group ends with its slowest house, and only then are all its houses finished
                // together.
                if (!group.Animations.TrueForAll(static animation => animation.IsComplete)) break;

                foreach (var animation in group.Animations) animation.Finish();
                pendingHouses.Remove(group);
                break;
        }
    }

    void Grow(GlobeDistrict district, GlobeDistrict left, GlobeDistrict right)
    {
        // The shared settings and the delay of 1.5 seconds go only to a district that has no such
        // animation yet.
        RunningAnimation = district.Node.Get<ScaleUpDistrictAnimation>() ?? district.Node.Add(new ScaleUpDistrictAnimation
        {
            Settings = BaseScaleUpSettings,
            Delay = SecondsBeforeRumble,
        });
        RunningAnimation.Run(left, right);
    }

    void Celebrate()
    {
        AudioManager.Play(AnimationCompleteAudioClip);
        if (FinishedParticles is null || Game.MainCamera is not { } camera) return;

        foreach (var house in Node.GetAllInChildren<MapLocation>())
        {
            if (house.Node.GetInChildren<CollisionArea>() is not { } area) continue;

            var middle = area.Node.PointToWorld(area.LocalRect.Center);
            // Only the horizontal position counts, so a house above or below the view celebrates
            // too.
            if (camera.WorldToView(middle).X is >= 0f and <= 1f)
                FinishedParticles.Instantiate(house.Node).Position = new(middle, camera.Node.Z + 1f);
        }
    }

    // A step has failed: the map is built anew, as it should have looked afterwards.
    void GiveUp()
    {
        // All work is dropped before the rebuild, so that touches are freed even if the rebuild
        // throws as well. Left in place, the failing work would be tried again at each step.
        RunningAnimation?.ReleaseGlobals();
        RunningAnimation = null;
        immediateInsertion = null;
        pendingInsertions.Clear();
        pendingHouses.Clear();
        Map.UpdateUnlockedDistricts();
    }

    sealed record Insertion(GlobeDistrict District, int Index)
    {
        public ContainerState State { get; set; }
    }

    sealed record HouseGroup(GlobeDistrict District)
    {
        /// <summary>
        /// Records compare by value, but a list compares by reference, so no two groups are equal
        /// and Remove takes out the right one.
        /// </summary>
        public List<MapLocationAnimation> Animations { get; } = [];

        public ContainerState State { get; set; }
    }
}
