using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Infos.Rows;
using Tessary.Client.Game.Buildings.Manipulations;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Requirements;

public interface ICityEntitySellCostDataProvider
{
    /// <summary>Returns what the player gets and loses by selling the building. Losses are negative.</summary>
    MutableResourceCollection GetEntitySellCosts(ICityEntity cityEntity);
}

public sealed class CityEntitySellCostDataProvider(
    ICityEntityConfigsModelDataProvider configs, IEffectsModelDataProvider effects, IValueManipulationDataProvider manipulations)
    : ICityEntitySellCostDataProvider
{
    public MutableResourceCollection GetEntitySellCosts(ICityEntity cityEntity)
    {
        var config = cityEntity.CityEntityConfig;
        var needs = config.Requirements;

        // During an upgrade, a building provides what it did before. A new building provides nothing until it is finished.
        var isSite = cityEntity.State == CityEntityState.CONSTRUCTION;
        var providing = isSite ? null : cityEntity.IsInConstructionOrUpgrading()
            ? configs.GetCityEntityForPreviousLevel(config) : config;

        // Selling a construction site refunds its costs, except for ancient wonders and buildings from the inventory.
        var costs = isSite && (cityEntity.IsUnpacked || config.Type == CityEntityType.ANCIENT_WONDER) ? []
            : cityEntity.CanBeCalledOff ? (manipulations.GetManipulatedConfig(config) ?? config).Requirements.Costs.MutableCopy()
            : config.SaleResources.MutableCopy();
        var guests = providing is not null && cityEntity.IsConnected ? PopulationInfoRow.GuestsOf(providing, effects) : 0;
        Settle(ResourceType.POPULATION, needs.Population.Value, Provided(ResourceType.POPULATION));
        Settle(ResourceType.CULTURE, needs.Culture.Value, ProvidedCulture());
        Settle(ResourceType.PRESTIGE, needs.Prestige.Value, Provided(ResourceType.PRESTIGE));
        foreach (var needed in needs.ProvisionResources.Values)
            Settle(needed.Type, needed.Value, 0);
        foreach (var type in config.Provisions.Resources.Ids)
            Settle(type, 0, Provided(type));
        if (providing is { RankingPoints: not 0 })
            costs.SetValueFor(ResourceType.RANKING_POINTS, -providing.RankingPoints);
        return costs;

        int Provided(ResourceType type) =>
            (providing?.Provisions.Resources.GetValueFor(type) ?? 0) + (type == ResourceType.POPULATION ? guests : 0);

        // For residences, a culture requirement of -5 means that they provide 5 culture.
        int ProvidedCulture()
        {
            if (config.Type != CityEntityType.RESIDENTIAL && config.Type != CityEntityType.PREMIUM_RESIDENTIAL)
                return Provided(ResourceType.CULTURE);
            return providing is null || cityEntity.IsUnconnectedAndNotPaused() ? 0 : -providing.Requirements.Culture.Value;
        }

        void Settle(ResourceType type, int required, int provided)
        {
            if (required > 0 || provided > 0)
                costs.SetValueFor(type, required > 0 ? required : -provided);
        }
    }
}
