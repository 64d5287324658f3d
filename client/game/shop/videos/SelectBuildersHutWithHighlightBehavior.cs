/*
 * Answers a click on the hut while the bonus highlight is due: shows a blimp, removes the icon and
 * clears the highlight. Otherwise the click has no effect here.
 */
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Blimps;

namespace Tessary.Client.Game.Shop.Videos;

/// <summary>Shows that the builders offer a bonus for watching a video.</summary>
public sealed class SelectBuildersHutWithHighlightBehavior(
    IVideoAdDataProvider videoAds, IBlimpCityEntityFactory blimps, ShowBuildersBonusHighlightBlimpCommand showBlimp,
    BuildersBonusHighlightClearedCommand clearHighlight) : ISelectBehavior
{
    public void Execute(CityEntityView view)
    {
        if (!videoAds.ShouldShowBuildersBonusHighlight())
            return;
        showBlimp.Execute(blimps.GetBlimpForBuildersBonusHighlight(view));
        // The view may have no bubble; the highlight is cleared even then.
        view.Bubble?.ClearBubble();
        clearHighlight.Execute();
    }
}
