namespace Tessary.Client.Game.Hud;

/// <summary>Shows two canvas groups in turn, and fades from one to the other.</summary>
public sealed class CanvasGroupFadeHelper : Component
{
    [Wired] private readonly float fadeDuration = 0.5f, fadeIntervalDuration = 5;
    [Wired] private readonly CanvasGroup canvasGroupA = null!, canvasGroupB = null!;

    private Tween? fadeTween;

    /// <summary>Starts with canvas group B. Further calls do nothing.</summary>
    public void StartAlternatingFade()
    {
        if (fadeTween is not null)
            return;
        Blend(0);
        fadeTween = new Sequence()
            .AppendInterval(fadeIntervalDuration).Append(Tween.Over(fadeDuration, Blend))
            .AppendInterval(fadeIntervalDuration).Append(Tween.Over(fadeDuration, progress => Blend(1 - progress)))
            .WithLoops(Tween.Forever).For(this);
    }

    private void Blend(float shareOfA) => (canvasGroupA.Alpha, canvasGroupB.Alpha) = (shareOfA, 1 - shareOfA);
}
