namespace Tessary.Client.Engine.Ui.Scrolling;

/// <summary>Fades each graphic of the group separately, so that other code can use the group's alpha.</summary>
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
