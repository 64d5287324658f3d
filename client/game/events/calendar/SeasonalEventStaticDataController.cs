using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Core.Content.StaticData.Components;
using Tessary.Client.Core.Frame.Tracking.Funnel;
using Tessary.Client.Game.City.Loading;

namespace Tessary.Client.Game.Events.Calendar;

/// <summary>Loads the file of one seasonal event.</summary>
public sealed class SeasonalEventStaticDataController(StaticDataConfiguration<SeasonalEventStaticDataVO> config)
    : ComponentBasedStaticDataController<SeasonalEventStaticDataVO>(config)
{
    protected override List<AbstractStaticDataComponentVO>? GetComponents(SeasonalEventStaticDataVO row) => row.components;

    protected override StartupTrackingStep GetStartupTrackingStep() => StartupTrackingStep.StaticDataSeasonalEvents;

    protected override CityLoadingState GetCityLoadingState() => CityLoadingState.LOADING_STATIC_DATA_SEASONAL_EVENTS;
}
