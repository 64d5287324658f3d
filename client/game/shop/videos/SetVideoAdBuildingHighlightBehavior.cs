using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Behaviors.Enter;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.Shop.Videos;

/// <summary>
/// Shows an icon above the builders' hut when a video ad can be watched there for a bonus, until the player has tapped the hut.
/// </summary>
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
            if (videoAds.ShouldShowVideoAdFeature() && closed.Dialog == DialogConstants.CityEntityWorkerHut)
                UpdateBubble(view);
        });
    }

    private void UpdateBubble(CityEntityView view)
    {
        if (videoAds.ShouldShowBuildersBonusHighlight())
            view.Bubble?.SetIconSprite(sprites.GetBuildersBonusIndicatorIcon(), isDesaturated: false);
        else
            view.Bubble?.ClearBubble();
    }
}
