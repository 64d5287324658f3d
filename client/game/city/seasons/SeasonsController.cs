using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.City.Seasons;

/// <summary>Calculates the dates of all seasons of last year, this year and next year.</summary>
public sealed class SeasonsController(
    ISettings settings, ISeasonsModelSetter model, IDateTimeProvider clock, IPerformanceTrackerService performance)
    : QuorController
{
    protected override void SubscribeToBus()
    {
        using var stopwatch = performance.CreateStopwatch("SeasonsManipulator - Setup");
        model.Seasons = settings.GetSeasonsAsset()?.Around(clock.Today) ?? [];
    }
}
