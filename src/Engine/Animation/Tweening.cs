/*
 * Builds tweens from a getter, a setter and a blend, and starts them in the Tweens of the target's
 * world. The node methods all end in the generic Tween and differ in the value they touch and its
 * name. A new tween stops a running one with the same target and name.
 */
namespace Quarn.Engine;

/// <summary>The usual tweens: <c>node.TweenScale(big, 0.2f).With(Ease.BackOut).Then(Settle)</c>.</summary>
public static class Tweening
{
    extension(Entity target)
    {
        Tweens Tweens => (target as Node ?? ((Component)target).Node).World.Tweens;

        /// <summary>Any value that can be read, written and blended without clamping.</summary>
        public Tween Tween<T>(string value, Func<T> get, Action<T> set, T to, float seconds, Func<T, T, float, T> blend) =>
            target.Tweens.Start(target, value, seconds, () =>
            {
                // Runs once, on the first step past any delay. Share 1 sets the target value
                // itself, so rounding in the blend leaves no remainder.
                var from = get();
                return share => set(share == 1f ? to : blend(from, to, share));
            });

        public Tween Tween(string value, Func<float> get, Action<float> set, float to, float seconds) =>
            target.Tween(value, get, set, to, seconds, float.Lerp);

        public Tween Tween(string value, Func<Color> get, Action<Color> set, Color to, float seconds) =>
            target.Tween(value, get, set, to, seconds, Color.Lerp);

        // The steps change nothing; the call waits for the arrival. With its empty name it
        // replaces no other, but StopTweens cancels it.
        public Tween CallAfter(float seconds, Action call) => target.Tweens.Start(target, "", seconds, () => _ => { }).Then(call);

        public void StopTweens() => target.Tweens.StopAll(target);
    }

    // These tweens leave z alone, because the game's depth sorting owns it.
    extension(Node node)
    {
        public Tween TweenPosition(Vector2 to, float seconds) =>
            node.Tween("place", () => node.Position2D, place => node.Position2D = place, to, seconds, Vector2.Lerp);

        // Shares the name "place" with TweenPosition, so the later of the two replaces the
        // earlier.
        public Tween TweenLocalPosition(Vector2 to, float seconds) => node.Tween(
            "place", () => node.LocalPosition.XY, place => node.LocalPosition = new(place, node.LocalPosition.Z),
            to, seconds, Vector2.Lerp);

        // Each step reads the position afresh and replaces only X, so "x" and "y" tweens can run
        // side by side.
        public Tween TweenLocalX(float to, float seconds) =>
            node.Tween("x", () => node.LocalPosition.X, x => node.LocalPosition = node.LocalPosition with { X = x }, to, seconds);

        public Tween TweenLocalY(float to, float seconds) =>
            node.Tween("y", () => node.LocalPosition.Y, y => node.LocalPosition = node.LocalPosition with { Y = y }, to, seconds);

        public Tween TweenScale(Vector3 to, float seconds) =>
            node.Tween("scale", () => node.LocalScale, scale => node.LocalScale = scale, to, seconds, Vector3.Lerp);

        /// <summary>The local angle, the shorter way round.</summary>
        public Tween TweenAngle(float to, float seconds) => node.Tween(
            "angle", () => node.LocalAngle, angle => node.LocalAngle = angle, to, seconds,
            (from, to, share) => from + Maths.DeltaAngle(from, to) * share);
    }
}
