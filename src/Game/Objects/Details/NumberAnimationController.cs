namespace Quarn.Objects;

/// <summary>Shows a number with one drawing for each digit.</summary>
public sealed class NumberAnimationController : Component, IChecksContent
{
    const int MostDigits = 6;

    /// <summary>One animator for each digit, starting with the ones. Frame k shows the digit k.</summary>
    [Authored] public List<MeshAnimator> DigitAnimators = [];

    public void Animate(int number)
    {
        foreach (var digit in DigitAnimators)
        {
            digit.Jump(number % 10);
            number /= 10;
        }
    }

    public void CheckContent(Action<string> complain)
    {
        if (DigitAnimators.Count > MostDigits)
            complain("More digits were added than there was support for! "
                + "Add more in NumberAnimationController if you want more!");
    }
}
