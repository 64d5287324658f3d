namespace Tessary.Platform.Tweens;

// By default, tweens use `Ease.OutQuad`, and sequences use `Ease.Linear`.
public abstract partial class Tween
{
    /// <summary>
    /// Changes any value gradually to an end value. If the tween should end when a node or component is destroyed, name that
    /// object with <see cref="TweenSettings.For"/>.
    /// </summary>
    public static ValueTween<float> To(Func<float> get, Action<float> set, float end, float duration) =>
        new(get, set, end, duration, float.Lerp, static (a, b) => a + b);

    /// <inheritdoc cref="To(Func{float}, Action{float}, float, float)"/>
    public static ValueTween<Vector2> To(Func<Vector2> get, Action<Vector2> set, Vector2 end, float duration) =>
        new(get, set, end, duration, Vector2.Lerp, Vector2.Add);

    /// <inheritdoc cref="To(Func{float}, Action{float}, float, float)"/>
    public static ValueTween<Color> To(Func<Color> get, Action<Color> set, Color end, float duration) =>
        new(get, set, end, duration, Color.Lerp, static (a, b) => new Color(a.R + b.R, a.G + b.G, a.B + b.B, a.A + b.A));

    /// <inheritdoc cref="To(Func{float}, Action{float}, float, float)"/>
    public static ValueTween<Rect> To(Func<Rect> get, Action<Rect> set, Rect end, float duration) =>
        new(get, set, end, duration, Rect.Lerp, static (a, b) => new Rect(a.Min + b.Min, a.Size + b.Size));

    /// <summary>Calls the action every frame with the eased progress from 0 to 1.</summary>
    public static Tween Over(float duration, Action<float> show) => To(static () => 0f, show, 1f, duration);

    /// <summary>Calls the action once after that many seconds.</summary>
    public static Tween After(float seconds, Action action) => new Sequence().AppendInterval(seconds).OnComplete(action);

    /// <summary>Kills all tweens of that target, except those that are part of a sequence.</summary>
    public static void KillAll(object target) => Stage.Current.Get<TweenRunner>().Of(target).ForEach(tween => tween.Kill());

    /// <summary>Completes all tweens of that target, except those that are part of a sequence.</summary>
    public static void CompleteAll(object target, bool withCallbacks = true) =>
        Stage.Current.Get<TweenRunner>().Of(target).ForEach(tween => tween.Complete(withCallbacks));
}
