/*
 * Approves from levelToReach upwards; for null the comparison gives false.
 */
namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class HasReachedLevel(int levelToReach) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity?.CityEntityConfig.Level >= levelToReach;
}
