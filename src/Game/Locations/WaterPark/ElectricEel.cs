namespace Quarn.Locations;

/// <summary>Crackles once when it is picked up, and all the time in an <see cref="ElectricEelTank"/>.</summary>
public sealed class ElectricEel : Component
{
    /// <summary>Frame 0 shows no sparks, and so does the last.</summary>
    [Authored] public MeshAnimator ElectricityAnimator = null!;

    bool isInTank;

    [Reported] public bool IsCrackling => ElectricityAnimator.IsPlaying;

    public void AddedToTank()
    {
        isInTank = true;
        Crackle(loop: true);
    }

    public void RemovedFromTank()
    {
        isInTank = false;
        ElectricityAnimator.Stop(0);
    }

    protected override void Created() => Node.Need<TouchInputParser>().OnPick += WasPickedUp;

    // A tap on an eel in the tank must not end its loop.
    void WasPickedUp(Touch touch, bool insideTouchArea)
    {
        if (!isInTank) Crackle(loop: false);
    }

    void Crackle(bool loop)
    {
        ElectricityAnimator.Loop = loop ? MeshAnimator.Forever : 0;
        ElectricityAnimator.Play(0, 1f);
    }
}
