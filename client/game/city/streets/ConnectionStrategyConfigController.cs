/*
 * Wraps each connection strategy row in a ConnectionStrategy and hands them to the model in the
 * same order, since a later one replaces an earlier one.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.City.Streets;

public sealed class ConnectionStrategyConfigController(IConnectionStrategyConfigModelSetters strategies)
    : StaticDataController<ConnectionStrategyVO>(StaticDataConfiguration.CONNECTION_STRATEGIES)
{
    protected override void SetConfigModelInternal(List<ConnectionStrategyVO> rows) =>
        strategies.SetConnectionStrategies([.. rows.Select(row => new ConnectionStrategy(row))]);
}
