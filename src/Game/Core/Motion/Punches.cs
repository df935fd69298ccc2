namespace Quarn.Core;

/// <summary>Tweens that knock a node out of its pose and let it swing back.</summary>
public static class Punches
{
    extension(Node node)
    {
        /// <param name="punch">What is added to the scale at the first swing.</param>
        /// <param name="vibrato">Swings a second; there are at least two.</param>
        /// <param name="elasticity">How far it swings the other way, as a share.</param>
        public Tween PunchScale(float punch, float seconds, int vibrato, float elasticity)
        {
            var rest = node.LocalScaleXY;
            return Punch(node, "scale punch", seconds, vibrato, elasticity,
                swing => node.LocalScaleXY = rest + new Vector2(punch * swing));
        }

        /// <summary>Ends upright.</summary>
        public Tween PunchAngle(float degrees, float seconds, int vibrato, float elasticity) =>
            Punch(node, "angle punch", seconds, vibrato, elasticity, swing => node.LocalAngle = degrees * swing);
    }

    static Tween Punch(Node node, string name, float seconds, int vibrato, float elasticity, Action<float> show)
    {
        var swings = Math.Max(2, (int)(vibrato * seconds));
        return node.Tween(name, static () => 0f, ShowAt, 1f, seconds).With(Ease.Linear);

        void ShowAt(float share)
        {
            var swing = float.SinPi(share * swings) * (1f - share);
            show(swing < 0f ? swing * elasticity : swing);
        }
    }
}
