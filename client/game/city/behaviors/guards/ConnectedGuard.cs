/*
 * Approves connected buildings; null fails the pattern and is refused.
 */
namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class ConnectedGuard : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is { IsConnected: true };
}
