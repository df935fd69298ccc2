/*
 * Shows x-ray pictures that suit the patient in the chair. A tap on the button runs
 * TakeXRayPicture, which picks the set for the patient and lets CycleScreens step each active
 * screen by one tap. ShownSet and ShownFrame hold the last result; SerializableXRayDentist saves
 * and restores them, and Start puts them back on the screens. Arrivals and departures at the chair
 * change only the button's light and sound, not the picture.
 */
namespace Quarn.Locations;

/// <summary>A dentist's chair whose button steps screens through x-ray pictures of the patient, and remembers the last.</summary>
public sealed class XRayDentist : ComponentContainer
{
    /// <summary>The order of <see cref="XRayPictures"/>.</summary>
    public enum PictureSet { Ageless, Adult, Kid, Baby, Old, Fantasy }

    [Authored] public MeshAnimationAsset[] XRayPictures = [];
    [Authored] public EffectObject XRayButton = null!;

    /// <summary>Shown while there is a patient.</summary>
    [Authored] public Node ButtonLight = null!;

    /// <summary>Each shows the pictures through its step tappable.</summary>
    [Authored] public EffectObject[] Screens = [];

    /// <summary>Switched on when a picture is taken.</summary>
    [Authored] public EffectObject[] ScreenToggles = [];

    /// <summary>Its stateless tappable plays when a picture is taken.</summary>
    [Authored] public EffectObject? Camera;

    [Authored] public WorldSurface Chair = null!;

    /// <summary>The button's sound with and without a patient.</summary>
    [Authored] public SoundClip? ActiveTapClip, InactiveTapClip;

    [Reported] public PictureSet ShownSet { get; set; }

    [Reported] public int ShownFrame { get; set; }

    /// <summary>
    /// Looked up afresh at each use, and null while no character is in the chair.
    /// </summary>
    Character? Patient => Chair.Node.GetInChildren<Character>();

    /// <summary>
    /// The fantasy arm stands first, so it wins over age: a fantasy kid gets Fantasy, not Kid.
    /// </summary>
    public static PictureSet GetCorrespondingAnimationAsset(Character patient) => patient.Age switch
    {
        _ when patient.IsFantasy => PictureSet.Fantasy,
        AgeSetting.Baby => PictureSet.Baby,
        AgeSetting.Kid => PictureSet.Kid,
        AgeSetting.Adult => PictureSet.Adult,
        AgeSetting.Old => PictureSet.Old,
        _ => PictureSet.Ageless,
    };

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableXRayDentist();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        // A set's number is its index in XRayPictures, so the six sets need at least six entries
        // in the order of the enum.
        if (XRayPictures.Length < Enum.GetValues<PictureSet>().Length)
            complain($"XRayPictures needs one animation for each of {string.Join(", ", Enum.GetNames<PictureSet>())}.");
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Chair.OnAttachPost += PatientChanged;
        Chair.OnDetachPost += PatientChanged;
        XRayButton.StatelessTappable.OnTapped += TakeXRayPicture;
    }

    protected override void Start()
    {
        base.Start();

        // A saved game may name a set or a frame that no longer exists.
        if (!Enum.IsDefined(ShownSet)) ShownSet = PictureSet.Ageless;
        // The set is settled first because it selects the animation that limits the frame. With 5
        // frames, a saved 9 becomes 4 and a saved -1 becomes 0. Each animation needs at least one
        // frame, since Clamp throws when the maximum is below the minimum.
        ShownFrame = Math.Clamp(ShownFrame, 0, XRayPictures[(int)ShownSet].Frames.Count - 1);
        foreach (var screen in Screens)
            if (screen.Node.ActiveInTree) Show(screen.StepTappable, ShownFrame);
        // Sets light and sound for the chair as it is now, without waiting for somebody to come or
        // go.
        ShowReadiness();
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Chair.OnAttachPost -= PatientChanged;
        Chair.OnDetachPost -= PatientChanged;
        XRayButton.StatelessTappable.OnTapped -= TakeXRayPicture;
    }

    void PatientChanged(ComponentContainer thing) => ShowReadiness();

    void ShowReadiness()
    {
        var isReady = Patient is not null;
        ButtonLight.SetActiveAndRestack(isReady);
        XRayButton.StatelessTappable.TapSounds.Parameters.Clip = isReady ? ActiveTapClip : InactiveTapClip;
    }

    void TakeXRayPicture()
    {
        // An empty chair takes no picture, and the last one stays remembered.
        if (Patient is not { } patient) return;

        Camera?.StatelessTappable.OnTap();
        foreach (var toggle in ScreenToggles)
            if (!toggle.Tappable.IsOn) toggle.Tappable.TurnOn();
        // Must come before CycleScreens, because Show takes its animation from ShownSet.
        ShownSet = GetCorrespondingAnimationAsset(patient);
        CycleScreens();
    }

    void CycleScreens()
    {
        foreach (var screen in Screens)
        {
            // A hidden screen is not stepped, and its frame does not replace ShownFrame.
            if (!screen.Node.ActiveInTree) continue;

            var pictures = screen.StepTappable;
            // Puts the new set on the screen at the frame it already had, so that the tap steps on
            // from there.
            Show(pictures, pictures.CurrentFrame);
            pictures.OnTap();
            // Read after the tap to remember the new frame. With several active screens the last
            // one counts, and Start later gives that frame to all active screens.
            ShownFrame = pictures.CurrentFrame;
        }
    }

    void Show(StepTappableObject pictures, int frame)
    {
        pictures.Animation = XRayPictures[(int)ShownSet];
        pictures.CurrentFrame = frame;
        pictures.BecomeActiveAnimation();
    }
}
