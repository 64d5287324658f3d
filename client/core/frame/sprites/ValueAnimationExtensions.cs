namespace Tessary.Client.Core.Frame.Sprites;

public static class ValueAnimationExtensions
{
    public static Tween AnimateSortingOrder(this SortedComponent renderer, int endValue, float duration) =>
        Tween.To(() => renderer.SortingOrder, order => renderer.SortingOrder = order, endValue, duration).For(renderer);
}
