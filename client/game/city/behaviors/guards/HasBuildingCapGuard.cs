using Tessary.Client.Game.City.Map;

namespace Tessary.Client.Game.City.Behaviors.Guards;

/// <summary>The city can only have so many of that building.</summary>
public sealed class HasBuildingCapGuard(ICityModelDataProvider city) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null && city.HasBuildingCap(entity.CityEntityConfig);
}
