namespace Quarn.Places;

/// <summary>The floor of a cabin that carries the child, and whatever stands in it, between the scenes of one location.</summary>
public sealed partial class Elevator : WorldSurface, ILateUpdate
{
    const float ShareOfSlideBeforeLeaving = 0.5f;
    const float RefusalSeconds = 0.5f;

    /// <summary>One for each floor, from the lowest to the highest.</summary>
    [Authored] public FloorButton[] Buttons = [];

    /// <summary>A part of the cabin whose sitter rides along too.</summary>
    [Authored] public WorldSurface? Seat;

    [Authored] public CabinDoors Doors = new();
    [Authored] public CabinSlide Slide = new();

    /// <summary>The needle that points at the floor, and the seconds that it takes to turn.</summary>
    [Authored] public Node? FloorArrow;
    [Authored] public float FloorArrowSeconds = 1f;

    int ownFloor;
    int chosenFloor;
    float pressedAt;
    bool isAnsweringPress;
    Routine? arrival;

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (Type != SurfaceType.Elevator) complain("The SurfaceCollider of an Elevator needs the Type Elevator.");
        if (Seat is not null && (Seat.Node.Parent != Node || Seat.IsBaseObject))
            complain("The Seat must be a part of the cabin, and its child.");
        if (Array.Exists(Buttons, button => button.TouchParser is null)) complain("Each of the Buttons needs a TouchParser.");
        if (Doors.DoorMover is { } doors && !(doors.Tappable.Enabled && doors.Mover.Enabled))
            complain("The DoorMover needs its Tappable and its Mover enabled.");
    }

    public void LateUpdate(float dt)
    {
        TurnArrow();
        Slide.Advance(dt);
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        foreach (var button in Buttons) button.TouchParser.OnReleaseWithParser += OnReleaseButton;
        BackButton.StaticBackButtonPressed += StopArrival;
    }

    protected override void Start()
    {
        ownFloor = Math.Max(0, Array.FindIndex(Buttons, button => button.LeadsTo(PlaysetPlugin.CurrentSceneName)));
        Choose(ownFloor);
        Slide.Rest(); // A save in mid-slide has stored the cabin's height.
        base.Start();
        DepthSorting.Sort();

        if (Game.State<Ride>().End() is not { } cameFrom) return;

        Game.MainCamera?.Node.X = Buttons[ownFloor].CameraX ?? Node.X;
        arrival = StartCountedRoutine(OpenOnArrival(isGoingUp: ownFloor > cameFrom));
    }

    protected override void TurnedOff()
    {
        foreach (var button in Buttons) button.TouchParser.OnReleaseWithParser -= OnReleaseButton;
        BackButton.StaticBackButtonPressed -= StopArrival;
        base.TurnedOff();
    }

    void OnReleaseButton(Touch touch, bool insideTouchArea, TouchInputParser parser)
    {
        if (insideTouchArea && !isAnsweringPress) Press(Array.FindIndex(Buttons, button => button.TouchParser == parser));
    }

    void Press(int floor)
    {
        chosenFloor = floor;
        pressedAt = Game.Time.Now;
        if (LoadingManager.LockGuiInteractions || TouchParserManager.Instance.BlockAllInputs || floor == ownFloor) return;

        isAnsweringPress = true;
        if (Buttons[floor].HasFloor) StartCountedRoutine(Depart(floor));
        else Run(Refuse(Buttons[floor]));
    }

    IEnumerator<Wait> Refuse(FloorButton button)
    {
        button.ButtonFailAudio.Play();
        button.Show(FloorButton.Look.Refused);
        yield return Wait.Seconds(RefusalSeconds);

        button.Show(FloorButton.Look.Unlit);
        isAnsweringPress = false;
    }

    IEnumerator<Wait> Depart(int floor)
    {
        var block = TouchParserManager.Instance.Block;
        StopArrival();
        Choose(floor);
        Buttons[floor].ButtonAudio.Play();
        block.Lock(this);
        try
        {
            yield return Run(Doors.Shut());
            Slide.Leave(isGoingUp: floor > ownFloor);
            yield return Wait.While(() => Slide.IsMoving && Slide.Progress < ShareOfSlideBeforeLeaving);

            // The child may have left for the map meanwhile.
            if (!LoadingManager.LockGuiInteractions)
            {
                Game.State<Ride>().Begin(ownFloor);
                SceneExit.LeaveFor(Buttons[floor].SceneToLoad);
            }
        }
        finally
        {
            block.Unlock(this); // From here on the loading manager blocks.
        }
        Run(ComeBackIfStillHere(wentUp: floor > ownFloor));
    }

    // The scene outlives the change of place only if the world could not be saved.
    IEnumerator<Wait> ComeBackIfStillHere(bool wentUp)
    {
        yield return Wait.While(() => LoadingManager.LockGuiInteractions);

        Game.State<Ride>().End();
        isAnsweringPress = false;
        Choose(ownFloor);
        arrival = StartCountedRoutine(OpenOnArrival(isGoingUp: !wentUp));
    }

    IEnumerator<Wait> OpenOnArrival(bool isGoingUp)
    {
        try
        {
            Doors.SetLocked(true);
            Doors.ShutAtOnce();
            Slide.Arrive(isGoingUp);
            SetButtonsBusy(Slide.IsMoving);
            yield return Wait.While(() => Slide.IsMoving);

            SetButtonsBusy(false);
            yield return Wait.Seconds(Doors.PostCloseDoorTime);

            Doors.Open();
            yield return Wait.While(() => Doors.AreMoving);
        }
        finally
        {
            SetButtonsBusy(false);
            Doors.SetLocked(false);
        }
    }

    void StopArrival() => StopCountedRoutine(arrival);

    void Choose(int floor)
    {
        chosenFloor = floor;
        for (var i = 0; i < Buttons.Length; i++) Buttons[i].Show(i == floor ? FloorButton.Look.Lit : FloorButton.Look.Unlit);
    }

    void SetButtonsBusy(bool isBusy)
    {
        foreach (var button in Buttons) button.TouchParser.SetTouchBusy(this, isBusy);
    }

    void TurnArrow() => FloorArrow?.LocalAngle = Maths.Lerp(
        Buttons[ownFloor].FloorArrowAngle, Buttons[chosenFloor].FloorArrowAngle, (Game.Time.Now - pressedAt) / FloorArrowSeconds);

    /// <summary>What the floor that is left tells the next one.</summary>
    sealed class Ride
    {
        (int Floor, string Scene)? start;

        public void Begin(int floor) => start = (floor, PlaysetPlugin.CurrentSceneName);

        /// <summary>The floor on which the ride began; null if the child came here another way.</summary>
        public int? End()
        {
            var floor = start?.Scene == LoadingManager.PreviousSceneName ? start?.Floor : null;
            start = null;
            return floor;
        }
    }
}
