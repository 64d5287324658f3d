namespace Tessary.Client.Game.City.Behaviors.Guards;

/// <summary>There is a next level, and the building is connected.</summary>
public sealed class CityEntityMaxLevelNotReachedGuard(ICityEntityConfigsModelDataProvider configs) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity is { IsConnected: true } && configs.GetCityEntityForNextLevel(entity.CityEntityConfig) is not null;
}
