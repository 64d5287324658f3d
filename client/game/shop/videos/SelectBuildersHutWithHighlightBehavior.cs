using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Blimps;

namespace Tessary.Client.Game.Shop.Videos;

/// <summary>A tap on the builders' hut shows once what they offer.</summary>
public sealed class SelectBuildersHutWithHighlightBehavior(
    IVideoAdDataProvider videoAds, IBlimpCityEntityFactory blimps, ShowBuildersBonusHighlightBlimpCommand showBlimp,
    BuildersBonusHighlightClearedCommand clearHighlight) : ISelectBehavior
{
    public void Execute(CityEntityView view)
    {
        if (!videoAds.ShouldShowBuildersBonusHighlight())
            return;
        showBlimp.Execute(blimps.GetBlimpForBuildersBonusHighlight(view));
        view.Bubble?.ClearBubble();
        clearHighlight.Execute();
    }
}
