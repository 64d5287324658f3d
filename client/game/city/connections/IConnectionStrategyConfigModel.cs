/*
 * Looks up connection strategies by their own id or by a street's; both lookups accept null and
 * may return null.
 */
namespace Tessary.Client.Game.City.Connections;

public interface IConnectionStrategyConfigModel
{
    ConnectionStrategy? GetConnectionStrategy(string? id);

    ConnectionStrategy? GetStreetConnectionStrategy(string? streetConfigId);
}
