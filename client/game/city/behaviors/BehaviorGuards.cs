using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Map;

namespace Tessary.Client.Game.City.Behaviors;

public sealed class CanSellEntityGuard : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is { CityEntityConfig.IsResaleable: true };
}

/// <summary>Approves a connected building that has a next level.</summary>
public sealed class CityEntityMaxLevelNotReachedGuard(ICityEntityConfigsModelDataProvider configs) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity is { IsConnected: true } && configs.GetCityEntityForNextLevel(entity.CityEntityConfig) is not null;
}

public sealed class ConnectedGuard : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is { IsConnected: true };
}

public sealed class HasReachedLevel(int levelToReach) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity?.CityEntityConfig.Level >= levelToReach;
}

/// <summary>Approves a building whose number in the city is limited, whether or not the limit is reached.</summary>
public sealed class HasBuildingCapGuard(ICityModelDataProvider city) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null && city.HasBuildingCap(entity.CityEntityConfig);
}
