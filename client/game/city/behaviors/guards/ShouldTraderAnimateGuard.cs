/*
 * Approves a building with no current product or with progress below 1.
 */
namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class ShouldTraderAnimateGuard : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity is not null && (entity.CurrentProduct is null || entity.GetProgressStatus() < 1);
}
