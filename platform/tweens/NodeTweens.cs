namespace Tessary.Platform.Tweens;

/// <summary>Makes tweens that move, turn, scale or resize a node. A tween ends when its node is destroyed.</summary>
public static class NodeTweens
{
    /// <summary>Kills all tweens whose target is this node or component, except those that are part of a sequence.</summary>
    public static void KillTweens(this SceneObject target) => Tween.KillAll(target);

    extension(Node node)
    {
        /// <summary>Moves the node to a position in world coordinates.</summary>
        public ValueTween<Vector2> TweenPosition(Vector2 end, float duration) =>
            Tween.To(() => node.Position, value => node.Position = value, end, duration).For(node);

        public ValueTween<Vector2> TweenLocalPosition(Vector2 end, float duration) =>
            Tween.To(() => node.LocalPosition, value => node.LocalPosition = value, end, duration).For(node);

        public ValueTween<float> TweenLocalX(float end, float duration) => Tween.To(
            () => node.LocalPosition.X, x => node.LocalPosition = node.LocalPosition with { X = x },
            end, duration).For(node);

        public ValueTween<float> TweenLocalY(float end, float duration) => Tween.To(
            () => node.LocalPosition.Y, y => node.LocalPosition = node.LocalPosition with { Y = y },
            end, duration).For(node);

        public ValueTween<Vector2> TweenAnchoredPosition(Vector2 end, float duration) =>
            Tween.To(() => node.AnchoredPosition, value => node.AnchoredPosition = value, end, duration).For(node);

        public ValueTween<float> TweenAnchoredX(float end, float duration) => Tween.To(
            () => node.AnchoredPosition.X, x => node.AnchoredPosition = node.AnchoredPosition with { X = x },
            end, duration).For(node);

        public ValueTween<float> TweenAnchoredY(float end, float duration) => Tween.To(
            () => node.AnchoredPosition.Y, y => node.AnchoredPosition = node.AnchoredPosition with { Y = y },
            end, duration).For(node);

        public ValueTween<Vector2> TweenScale(Vector2 end, float duration) =>
            Tween.To(() => node.LocalScale, value => node.LocalScale = value, end, duration).For(node);

        public ValueTween<Vector2> TweenScale(float end, float duration) => node.TweenScale(new Vector2(end), duration);

        public ValueTween<float> TweenScaleX(float end, float duration) =>
            Tween.To(() => node.LocalScale.X, x => node.LocalScale = node.LocalScale with { X = x }, end, duration).For(node);

        public ValueTween<float> TweenScaleY(float end, float duration) =>
            Tween.To(() => node.LocalScale.Y, y => node.LocalScale = node.LocalScale with { Y = y }, end, duration).For(node);

        /// <summary>
        /// Turns the node to a local angle. Angles can be more than 360 degrees: from 0 to 720, the node makes two full turns.
        /// </summary>
        public ValueTween<float> TweenRotation(float degrees, float duration) =>
            Tween.To(() => node.LocalRotation, value => node.LocalRotation = value, degrees, duration).For(node);

        /// <summary>Turns the node to a local angle in the shorter direction, by half a turn at most.</summary>
        public ValueTween<float> TweenRotationShortest(float degrees, float duration) => Tween.To(
            () => degrees + MathF.IEEERemainder(node.LocalRotation - degrees, 360),
            value => node.LocalRotation = value, degrees, duration).For(node);

        public ValueTween<Vector2> TweenSizeDelta(Vector2 end, float duration) =>
            Tween.To(() => node.SizeDelta, value => node.SizeDelta = value, end, duration).For(node);

        /// <summary>Makes the scale swing up and down, less and less, until it is exactly what it was before.</summary>
        /// <param name="strength">How much the first swing adds to the scale.</param>
        /// <param name="duration">In seconds.</param>
        /// <param name="vibrato">The number of swings per second.</param>
        /// <param name="elasticity">How far the scale swings to the other side, from 0 (not at all) to 1 (just as far).</param>
        public Tween PunchScale(Vector2 strength, float duration, int vibrato = 10, float elasticity = 1) =>
            node.TweenScale(strength, duration).Relative().WithEase(Punch(duration * vibrato, elasticity));

        /// <summary>Does the same as <see cref="PunchScale"/>, but with the local position.</summary>
        public Tween PunchPosition(Vector2 strength, float duration, int vibrato = 10, float elasticity = 1) =>
            node.TweenLocalPosition(strength, duration).Relative().WithEase(Punch(duration * vibrato, elasticity));

        /// <summary>Does the same as <see cref="PunchScale"/>, but with the local rotation.</summary>
        public Tween PunchRotation(float degrees, float duration, int vibrato = 10, float elasticity = 1) =>
            node.TweenRotation(degrees, duration).Relative().WithEase(Punch(duration * vibrato, elasticity));

        /// <summary>Moves the node to a local position in one or more jumps of the given height.</summary>
        public Tween LocalJump(Vector2 end, float height, int jumps, float duration)
        {
            return new ValueTween<Vector2>(
                () => node.LocalPosition, value => node.LocalPosition = value, end, duration, Blend, Vector2.Add)
                .WithEase(Ease.Linear).For(node);

            Vector2 Blend(Vector2 from, Vector2 to, float t)
            {
                var arc = Math.Clamp(t, 0, 1) * Math.Max(jumps, 1) % 1;
                return Vector2.Lerp(from, to, t) + new Vector2(0, 4 * height * arc * (1 - arc));
            }
        }

        /// <summary>
        /// Moves the node along a smooth line through points in world coordinates. With linear easing, the speed is constant.
        /// </summary>
        public Tween TweenPath(IEnumerable<Vector2> waypoints, float duration) =>
            new PathTween(() => node.Position, value => node.Position = value, waypoints, duration).For(node);

        /// <summary>Does the same as <see cref="TweenPath"/>, with points in the coordinates of the parent.</summary>
        public Tween TweenLocalPath(IEnumerable<Vector2> waypoints, float duration) =>
            new PathTween(() => node.LocalPosition, value => node.LocalPosition = value, waypoints, duration).For(node);
    }

    private static Curve Punch(float wanted, float elasticity)
    {
        var swings = Math.Max((int)wanted, 2);
        var keys = new CurveKey[swings + 1];
        for (var i = 1; i <= swings; i++)
        {
            var reach = i == swings ? 0 : 1 - (i - 1f) / swings;
            keys[i] = new CurveKey(i * (i + 1), i % 2 == 1 ? reach : -reach * Math.Clamp(elasticity, 0, 1));
        }

        return new Curve(keys);
    }
}
