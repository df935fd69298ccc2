namespace Quarn.Behaviours;

/// <summary>Lets a prop give every character in the place a facial expression.</summary>
public sealed class Onlookers
{
    const float Seconds = 2f;

    /// <summary>Raised with the expression and its seconds. Characters listen while they are in the place.</summary>
    public event Action<FaceExpressionEnum, float>? Moved;

    public static Onlookers Instance => Game.State<Onlookers>();

    public static void React(FaceExpressionEnum expression)
    {
        if (expression != FaceExpressionEnum.Neutral) Instance.Moved?.Invoke(expression, Seconds);
    }
}
