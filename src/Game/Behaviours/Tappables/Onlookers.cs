namespace Quarn.Behaviours;

/// <summary>Lets a prop put a look on every face in the place.</summary>
public sealed class Onlookers
{
    const float Seconds = 2f;

    /// <summary>Characters listen while they are in the place: the look, and for how many seconds.</summary>
    public event Action<FaceExpressionEnum, float>? Moved;

    public static Onlookers Instance => Game.State<Onlookers>();

    public static void React(FaceExpressionEnum expression)
    {
        if (expression != FaceExpressionEnum.Neutral) Instance.Moved?.Invoke(expression, Seconds);
    }
}
