using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Map;

namespace Tessary.Client.Game.City.Behaviors;

public sealed class CanSellEntityGuard : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is { CityEntityConfig.IsResaleable: true };
}

/// <summary>There is a next level, and the building is connected.</summary>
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

/// <summary>The city can only have so many of that building.</summary>
public sealed class HasBuildingCapGuard(ICityModelDataProvider city) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null && city.HasBuildingCap(entity.CityEntityConfig);
}
