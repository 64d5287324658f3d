using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Trade;

/// <summary>Defines when the player can upgrade the trader, and when merchants are available.</summary>
public sealed class TraderConditions : BuildingConditions
{
    private const int UpgradeSection = 11, MerchantsLevel = 7;

    protected override void AddConditions()
    {
        Built("Trader/can-upgrade")
            .WithGuard<CityEntityMaxLevelNotReachedGuard>()
            .WithGuard<TechnologySectionUnlockedGuard>(true, UpgradeSection);
        Built("Trader/can-use-merchants").WithGuard<ConnectedGuard>().WithGuard<HasReachedLevel>(true, MerchantsLevel);
    }
}
