namespace Tessary.Client.Game.Buildings.Infos.Production;

/// <summary>What the building makes of the things that it can be switched between.</summary>
public sealed class SwitchableCurrentProductionRow(ICityEntitiesModelDataProvider entities) : DefaultProductionRow
{
    protected override IEntityProduct? GetProduct(ICityEntityConfig config) =>
        config == CurrentLevelEntityConfig ? entities.GetEntityForId(CityEntityId)?.CurrentProduct : base.GetProduct(config);
}
