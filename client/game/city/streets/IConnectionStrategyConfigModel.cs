/*
 * Finds a strategy by its own id or a street's, or returns null.
 */
namespace Tessary.Client.Game.City.Streets;

public interface IConnectionStrategyConfigModel
{
    ConnectionStrategy? GetConnectionStrategy(string? id);

    ConnectionStrategy? GetStreetConnectionStrategy(string? streetConfigId);
}
