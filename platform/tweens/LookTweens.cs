namespace Tessary.Platform.Tweens;

/// <summary>
/// Makes tweens that change colours, sliders and other visible values of a component. The target of such a tween is the
/// component, not its node.
/// </summary>
public static class LookTweens
{
    public static ValueTween<float> TweenAlpha(this CanvasGroup group, float end, float duration) =>
        Tween.To(() => group.Alpha, value => group.Alpha = value, end, duration).For(group);

    public static ValueTween<float> TweenAlpha(this Graphic graphic, float end, float duration) =>
        Tween.To(() => graphic.Color.A, value => graphic.Color = graphic.Color.WithAlpha(value), end, duration).For(graphic);

    public static ValueTween<float> TweenAlpha(this WorldRenderer renderer, float end, float duration) =>
        Tween.To(() => renderer.Color.A, value => renderer.Color = renderer.Color.WithAlpha(value), end, duration).For(renderer);

    public static ValueTween<Color> TweenColor(this Graphic graphic, Color end, float duration) =>
        Tween.To(() => graphic.Color, value => graphic.Color = value, end, duration).For(graphic);

    public static ValueTween<Color> TweenColor(this WorldRenderer renderer, Color end, float duration) =>
        Tween.To(() => renderer.Color, value => renderer.Color = value, end, duration).For(renderer);

    public static ValueTween<float> TweenFill(this Image image, float end, float duration) =>
        Tween.To(() => image.FillAmount, value => image.FillAmount = value, end, duration).For(image);

    public static ValueTween<Rect> TweenUvRect(this RawImage image, Rect end, float duration) =>
        Tween.To(() => image.UvRect, value => image.UvRect = value, end, duration).For(image);

    public static ValueTween<float> TweenValue(this Slider slider, float end, float duration) =>
        Tween.To(() => slider.Value, value => slider.Value = value, end, duration).For(slider);

    /// <summary>Scrolls to a horizontal position, from 0 at the left end to 1 at the right end.</summary>
    public static ValueTween<float> TweenHorizontal(this ScrollView view, float end, float duration) =>
        Tween.To(() => view.HorizontalNormalizedPosition, x => view.HorizontalNormalizedPosition = x, end, duration).For(view);
}
