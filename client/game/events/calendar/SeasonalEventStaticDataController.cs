/*
 * Connects the static data of seasonal events to the component-based loader. SeasonalEventTable
 * names the manifest type and creates a controller for a given base name; the controller tells its
 * base class where a row keeps its components and which tracking and loading steps to report.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Core.Content.StaticData.Components;
using Tessary.Client.Core.Frame.LoadingScreen;
using Tessary.Client.Core.Frame.Tracking.Funnel;

namespace Tessary.Client.Game.Events.Calendar;

/// <summary>Loads the file of one seasonal event.</summary>
public sealed class SeasonalEventStaticDataController(StaticDataConfiguration<SeasonalEventStaticDataVO> config)
    : ComponentBasedStaticDataController<SeasonalEventStaticDataVO>(config)
{
    /// <summary>
    /// May be null, as the row's components are passed on unchecked.
    /// </summary>
    protected override List<AbstractStaticDataComponentVO>? GetComponents(SeasonalEventStaticDataVO row) => row.components;

    protected override StartupTrackingStep GetStartupTrackingStep() => StartupTrackingStep.StaticDataSeasonalEvents;

    protected override CityLoadingState GetCityLoadingState() => CityLoadingState.LOADING_STATIC_DATA_SEASONAL_EVENTS;
}

public sealed class SeasonalEventTable : IComponentBasedTable
{
    public string ManifestType => "seasonal_event";

    /// <summary>
    /// Each call creates a new controller with its own configuration, so controllers for different
    /// base names share neither.
    /// </summary>
    public StaticDataController CreateController(string baseName) =>
        new SeasonalEventStaticDataController(new StaticDataConfiguration<SeasonalEventStaticDataVO>(baseName));
}
