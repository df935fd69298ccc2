/*
 * Opens a district between two neighbours, as a state machine that UpdateAnimation steps along.
 * Run must come first: it collects the sub-animations, travellers and smoke, closes the district
 * to almost no width and enters Delay. Rumbling then shakes the camera, RunningScaleUp widens the
 * district along a curve, and Finished only keeps the sub-animations going. Finish gives the
 * camera and the hidden travellers back to the map.
 */
namespace Quarn.Navigation;

/// <summary>A district's arrival: the ground rumbles, it pushes its neighbours apart, and its houses are built.</summary>
[MadeByCode]
public sealed class ScaleUpDistrictAnimation : MapAnimation
{
    public enum State { Inactive = 0, Delay = 1, Rumbling = 2, RunningScaleUp = 3, Finished = 4 }

    [Authored] public ScaleUpDistrictSettings Settings = null!;

    const float HalfWidth = GlobeDistrict.Width / 2f;
    const float NoWidth = 0.000001f;
    const float SmokeY = -4.2f;
    const float SmokeZ = -20f;
    const float JoltPerRumble = -1.5f;
    const float SecondsBetweenVehicles = 0.35f;
    const int EmptyPlotsThatDelay = 2;
    const int FirstSoundPriority = 30;

    GlobeDistrict left = null!;
    GlobeDistrict right = null!;
    List<ParticleSystem> smoke = [];
    List<GlobeMapVehicleWaypointFollower> vehicles = [];
    List<GlobeMapFlyingObject> flyers = [];
    float timer;

    public State CurrentState { get; private set; }

    public GlobeDistrict District => Node.Need<GlobeDistrict>();

    public override float Progress => CurrentState == State.Finished ? 2f : 0f;

    /// <summary>Starts the arrival. The district stands in the middle of the view, still at its full width.</summary>
    public void Run(GlobeDistrict leftNeighbor, GlobeDistrict rightNeighbor)
    {
        left = leftNeighbor;
        right = rightNeighbor;
        District.SetColors(right);
        left.SetColors(right);
        // The search also finds this component; left in the list, it would make
        // UpdateSubAnimations call itself without end.
        Node.GetAllInChildren(includeInactive: true, SubAnimations).Remove(this);
        TimeHouses();
        foreach (var animation in SubAnimations) animation.PrepareAnimation();

        vehicles = Node.GetAllInChildren<GlobeMapVehicleWaypointFollower>();
        flyers = Node.Root.GetAllInChildren<GlobeMapFlyingObject>();
        ShowTravellers(false);
        // Must exist before Spread, which places both emitters.
        smoke = [MakeSmoke(), MakeSmoke()];
        Manager.Map.Scroller.ResetMovement();
        Spread(0f);
        ChangeState(State.Delay);
    }

    /// <summary>
    /// Goes from a halfway blend of the neighbours' skies to the district's own as it widens; the
    /// clamp holds it there if the curve overshoots 1.
    /// </summary>
    public SkyTones GetSkyColor(GlobeMapSky sky) => SkyTones.Lerp(
        sky.GetSkyColorsForDistricts(left, right, 0.5f), District.SkyAt(Sun.DayToNight), Maths.Clamp01(Node.LocalScaleX));

    public override void UpdateAnimation(float dt)
    {
        timer += dt;
        switch (CurrentState)
        {
            case State.Delay when timer > Delay:
                AudioManager.Play(Settings.RumbleSound);
                ChangeState(State.Rumbling);
                break;
            case State.Rumbling: Rumble(); break;
            case State.RunningScaleUp: ScaleUp(dt); break;
            case State.Finished: UpdateSubAnimations(dt); break;
        }
    }

    public override void Finish()
    {
        ReleaseGlobals();
        // Once shown again, the vehicles are scheduled one by one, at 0, 0.35, 0.7 seconds and so
        // on.
        for (var i = 0; i < vehicles.Count; i++) vehicles[i].ScheduleScaleUp(i * SecondsBetweenVehicles);
        base.Finish();
        Remove();
    }

    /// <summary>Gives back what the arrival took from the rest of the map.</summary>
    internal void ReleaseGlobals()
    {
        Manager.Map.Camera.Rumble = Vector2.Zero;
        ShowTravellers(true);
        foreach (var emitter in smoke) emitter.Node.Destroy();
    }

    // Many houses start quieter, so that together they are not too loud.
    void TimeHouses()
    {
        var plots = SubAnimations.OfType<MapLocationAnimation>().ToList();
        var houses = plots.FindAll(plot => plot.CanPlay);
        // Empty plots push the first house back, by at most two places. With 5 plots, 3 houses and
        // the default settings, place starts at 2 and the delays are 1, 1.2 and 1.4 seconds.
        var place = Math.Min(plots.Count - houses.Count, EmptyPlotsThatDelay);
        var volume = Maths.Lerp(0.6f, 1f, Maths.InverseLerp(9f, 1f, houses.Count));
        foreach (var house in houses)
        {
            house.Delay = Settings.LocationBuildBeginTime + Settings.TimeBetweenLocations * place++;
            house.Priority = FirstSoundPriority - plots.IndexOf(house);
            house.AudioVolume = volume;
            // Each house brings the volume closer to 1, in smaller steps when there are more of
            // them: 5 houses start 0.8, 0.9, 0.95, but 9 start 0.6, 0.64.
            volume = Maths.Lerp(volume, 1f, 1f - 0.1f * houses.Count);
        }
    }

    ParticleSystem MakeSmoke()
    {
        var emitter = Settings.RumbleSmoke.Instantiate(Node.Root).Need<ParticleSystem>();
        emitter.Stop();
        return emitter;
    }

    void ShowTravellers(bool show)
    {
        foreach (var vehicle in vehicles) vehicle.Node.Active = show;
        foreach (var flyer in flyers) flyer.Node.Active = show;
    }

    /// <summary>
    /// Restarting timer lets each state read its curves from 0, and clearing the jolts keeps the
    /// last one from pushing the neighbours' drawings on. Smoke begun in Rumbling lasts through
    /// RunningScaleUp, the one state that does not stop it.
    /// </summary>
    void ChangeState(State next)
    {
        CurrentState = next;
        timer = 0f;
        left.Jolt = 0f;
        right.Jolt = 0f;
        foreach (var emitter in smoke)
            if (next != State.RunningScaleUp) emitter.Stop();
    }

    void Rumble()
    {
        var offset = new Vector2(Settings.CameraRumbleX.Evaluate(timer), Settings.CameraRumbleY.Evaluate(timer));
        Manager.Map.Camera.Rumble = offset;
        left.Jolt = offset.X * JoltPerRumble;
        right.Jolt = left.Jolt;

        var duration = MathF.Max(Settings.CameraRumbleX.Duration, Settings.CameraRumbleY.Duration);
        foreach (var emitter in smoke)
            if (timer > duration / 2f && !emitter.IsEmitting) emitter.Play();
        if (timer <= duration) return;

        left.SetColors(District);
        ChangeState(State.RunningScaleUp);
    }

    void ScaleUp(float dt)
    {
        // The distance right moves in this step becomes its jolt, mirrored for left, so that
        // objects on both wobble as if the map had moved.
        var before = right.X;
        Spread(Settings.ScaleX.Evaluate(timer));
        right.Jolt = right.X - before;
        left.Jolt = -right.Jolt;
        if (timer > Settings.SubAnimationsStartTime) UpdateSubAnimations(dt);
        if (timer > Settings.ScaleX.Duration) ChangeState(State.Finished);
    }

    /// <summary>
    /// At share 0 the neighbours stand half a Width either side of x 0, at 0.5 they stand at 0.75
    /// of Width, and at 1 a full Width away.
    /// </summary>
    void Spread(float share)
    {
        var edge = HalfWidth * share;
        Node.LocalScaleX = MathF.Max(share, NoWidth);
        left.Node.X = -HalfWidth - edge;
        right.Node.X = HalfWidth + edge;
        smoke[0].Node.Position = new(-edge, SmokeY + GlobeCurve.OffsetAt(edge), SmokeZ);
        smoke[1].Node.Position = new(edge, SmokeY + GlobeCurve.OffsetAt(edge), SmokeZ);
    }

    void UpdateSubAnimations(float dt)
    {
        foreach (var animation in SubAnimations) animation.UpdateAnimation(dt);
    }
}
