namespace Quarn.Behaviours;

/// <summary>Chimes once at each full hour of the real clock. Give it a node of its own: it is not sorted by depth.</summary>
public sealed class ClockSounds : ComponentContainer, IUpdate
{
    const double ChimingMinutes = 0.1;

    [Authored] public AudioParameters HourDongSfx = new();

    [Reported] public bool HasDonged { get; private set; }

    protected override void Start() { }

    public void Update(float dt)
    {
        var isFullHour = Game.Time.Local.TimeOfDay.TotalMinutes % TimeSpan.MinutesPerHour < ChimingMinutes;
        if (isFullHour && !HasDonged) AudioManager.Play(AudioParams.Create(Node, HourDongSfx), allowDuplicates: true);
        HasDonged = isFullHour;
    }
}
