/*
 * Keeps the hut's icon in step with the bonus highlight. Show sets it once, then subscribes to
 * credit changes and closed dialogs, which both lead back to UpdateBubble.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Behaviors.Enter;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.Shop.Videos;

/// <summary>Shows an icon above the builders' hut if the player can watch a video there for a bonus.</summary>
public sealed class SetVideoAdBuildingHighlightBehavior(
    IVideoAdDataProvider videoAds, IVideoAdSpriteResolver sprites, DialogClosedSignal dialogClosed,
    VideoAdCreditsChangedSignal creditsChanged) : SetBubbleBehavior
{
    protected override void Show(CityEntityView view)
    {
        UpdateBubble(view);
        Subscribe(creditsChanged, () => UpdateBubble(view));
        Subscribe(dialogClosed, closed =>
        {
            // Other dialogs are ignored; only a visit to the hut's own window triggers a new
            // check.
            if (videoAds.ShouldShowVideoAdFeature() && closed.Dialog == DialogConstants.CityEntityWorkerHut)
                UpdateBubble(view);
        });
    }

    private void UpdateBubble(CityEntityView view)
    {
        // Asks again each time, so the icon also disappears once the highlight is no longer due.
        if (videoAds.ShouldShowBuildersBonusHighlight())
            view.Bubble?.SetIconSprite(sprites.GetBuildersBonusIndicatorIcon(), isDesaturated: false);
        else
            view.Bubble?.ClearBubble();
    }
}
