namespace Quarn.Locations;

/// <summary>The cafe's socket: belt, screens and radios run while something hangs on it.</summary>
public sealed class RobotCafePowerController : Hook
{
    const int RadioChannelOff = 4;

    [Authored] public ConveyorBelt ConveyorBelt = null!;
    [Authored] public PlayRandomClip TurnOnSound = new(), TurnOffSound = new();
    [Authored] public RadioToggle[] RadiosToToggle = [];

    /// <summary>Drawings that cover the screens while there is no power.</summary>
    [Authored] public Renderer[] OffStateScreens = [];

    protected override void Start()
    {
        base.Start();
        ShowPower(announce: true);
    }

    protected override void HangObject(ComponentContainer newObject)
    {
        base.HangObject(newObject);
        ShowPower();
        if (Place.IsSettling) return;

        TurnOffSound.Stop();
        TurnOnSound.Play();
        foreach (var radio in RadiosToToggle) radio.Step(radio.DefaultIndex);
    }

    protected override void UnhangObject(ComponentContainer obj)
    {
        base.UnhangObject(obj);
        ShowPower();
        if (Place.IsSettling) return;

        TurnOnSound.Stop();
        TurnOffSound.Play();
        foreach (var radio in RadiosToToggle) radio.Step(RadioChannelOff - radio.Radio.StepTappable.CurrentFrame);
    }

    void ShowPower(bool announce = false)
    {
        ConveyorBelt.TogglePower(!IsVacant, announce);
        foreach (var screen in OffStateScreens) screen.On = IsVacant;
    }

    public sealed class RadioToggle
    {
        /// <summary>Its steps are its channels; step 4 is off.</summary>
        [Authored] public Item Radio = null!;

        /// <summary>How many channels it steps on when the power returns.</summary>
        [Authored] public int DefaultIndex;

        public void Step(int channels)
        {
            if (channels > 0) Radio.StepTappable.OnTap(channels);
        }
    }
}
