namespace Tessary.Client.Engine.Ui.Scrolling;

/// <summary>Fades the graphics in the canvas group, and leaves the group's own alpha to other code.</summary>
public sealed class ScrollMenuEntryGraphicVisibility : ScrollMenuEntryVisibility
{
    protected override void Fade(CanvasGroup group, float alpha, float seconds)
    {
        foreach (var graphic in group.Node.GetAllInChildren<Graphic>())
        {
            graphic.KillTweens();
            graphic.TweenAlpha(alpha, seconds);
        }
    }
}
