namespace Tessary.Client.Game.City.Treasures;

/// <summary>A short text that rises and fades, and is then destroyed.</summary>
public sealed class TreasureHuntInfoBlimpView : Component
{
    [Wired] private readonly Node tweenTransform = null!;
    [Wired] private readonly CanvasGroup tweenCanvasGroup = null!;
    [Wired] private readonly Text textField = null!;

    public float TweenStartDelay { get; set; } = 0.8f;

    public float TweenDuration { get; set; } = 2;

    public float TweenEndPosition { get; set; } = 150;

    public void Show(string text)
    {
        textField.Text = text;
        tweenCanvasGroup.TweenAlpha(0, TweenDuration).WithDelay(TweenStartDelay);
        tweenTransform.TweenLocalY(TweenEndPosition, TweenDuration).WithDelay(TweenStartDelay).OnComplete(Node.DestroyNow);
    }
}
