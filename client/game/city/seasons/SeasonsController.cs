using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.City.Seasons;

/// <summary>Lays the calendar of seasons out over the years around today.</summary>
public sealed class SeasonsController(ISettings settings, ISeasonsModelSetter model, IDateTimeProvider clock) : QuorController
{
    protected override void SubscribeToBus() => model.Seasons = settings.GetSeasonsAsset()?.Around(clock.Today) ?? [];
}
