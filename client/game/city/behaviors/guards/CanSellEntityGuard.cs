/*
 * Approves buildings whose config is resaleable; null fails the pattern.
 */
namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class CanSellEntityGuard : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is { CityEntityConfig.IsResaleable: true };
}
