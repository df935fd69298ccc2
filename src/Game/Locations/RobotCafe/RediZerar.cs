namespace Quarn.Locations;

/// <summary>The crumpet robot: a crumpet sinks into its head and wakes its face. A tap on its body folds its arms.</summary>
public sealed class RediZerar : Component
{
    const int DarkFace = 0, LitFace = 1;

    /// <summary>The share of the way that the crumpet sinks in a second.</summary>
    [Authored] public float InsertSpeed = 1f;

    [Authored] public float TimeBeforeInsert = 0.25f;
    [Authored] public float InsertHeight = -0.4f;

    /// <summary>From shutting the head over a crumpet until the face lights.</summary>
    [Authored] public float TimeBeforeFaceOn = 1f;

    /// <summary>Its toggle is on while the head is open, and its ToggleContainer is the crumpet's slot.</summary>
    [Authored] public EffectObject Head = null!;

    /// <summary>Frame 0 is dark and frame 1 lit. Its node has a <see cref="GlowInTheDark"/>.</summary>
    [Authored] public MeshAnimator FaceAnimator = null!;

    [Authored] public PlayRandomClip WakeSound = new();
    [Authored] public Hand HandRight = null!, HandLeft = null!;
    [Authored] public Vector2 HandRightUnfoldedPos, HandRightFoldedPos, HandLeftUnfoldedPos, HandLeftFoldedPos;

    Item robot = null!;
    Routine? sinking, waking;
    float sunkY;

    [Reported] public bool IsAwake => FaceAnimator.CurrentFrame == LitFace;

    Container Slot => Head.Tappable.ToggleContainer!;

    // Never unsubscribed: all these are parts of the robot.
    protected override void Created()
    {
        robot = Node.Need<Item>();
        robot.Tappable.OnSwitched += OnFolded;
        Head.Tappable.PreTurnedOn += OnHeadOpened;
        Head.Tappable.PreTurnedOff += OnHeadShut;
        Slot.DepthSorting.OnAttachPost += OnCrumpetPutIn;
        Slot.OnObjectLandedOnThis += crumpet => sinking = Run(Sink(crumpet));
        Slot.DepthSorting.OnDetachPre += _ => sinking?.Stop();
    }

    void OnCrumpetPutIn(ComponentContainer crumpet) => ShowFace(isLit: true, silently: crumpet.IsSettling);

    void OnHeadOpened(bool silently, bool remotely)
    {
        waking?.Stop();
        if (!silently) ShowFace(isLit: false);
    }

    void OnHeadShut(bool silently, bool remotely)
    {
        if (silently) return;

        if (sinking is { IsRunning: true })
        {
            sinking.Stop();
            Slot.Contents[0].Falling = false; // Or it would come back where its bounce ends.
            Slot.Contents[0].Node.LocalY = sunkY;
        }

        ShowFace(isLit: false);
        if (Slot.HasContent) waking = Run(Wake());
    }

    IEnumerator<Wait> Sink(ComponentContainer crumpet)
    {
        var landedY = crumpet.Destination?.Place.Y ?? crumpet.Node.LocalY;
        sunkY = landedY + InsertHeight;
        yield return Wait.Seconds(TimeBeforeInsert);

        foreach (var t in RoutineUtils.ZeroToOne(1f / InsertSpeed))
        {
            crumpet.Node.LocalY = float.Lerp(landedY, sunkY, t);
            yield return Wait.NextStep;
        }
    }

    IEnumerator<Wait> Wake()
    {
        yield return Wait.Seconds(TimeBeforeFaceOn);
        ShowFace(isLit: true);
    }

    void ShowFace(bool isLit, bool silently = false)
    {
        FaceAnimator.Jump(isLit ? LitFace : DarkFace);
        FaceAnimator.Node.Get<GlowInTheDark>()?.SetGlow(isLit);
        if (isLit && !silently) WakeSound.PlayAt(Node);
    }

    void OnFolded(bool silently, bool remotely)
    {
        var isFolded = robot.Tappable.IsOn;
        Pose(HandRight, isFolded ? HandRightFoldedPos : HandRightUnfoldedPos);
        Pose(HandLeft, isFolded ? HandLeftFoldedPos : HandLeftUnfoldedPos);
        robot.Restack();

        void Pose(Hand hand, Vector2 place)
        {
            hand.IsBabysHand = isFolded;
            hand.Node.LocalXY = place;
            if (hand.CurrentObject is { } held) HandPlacement.Place(held, hand);
        }
    }
}
