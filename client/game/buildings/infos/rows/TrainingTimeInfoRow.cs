/*
 * Shows the production speed of a building's training. The row only passes the configuration to
 * the queue provider, which works out the number.
 */
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

public sealed class TrainingTimeInfoRow(IProductionQueueDataProvider queues) : BuildingInfoRow
{
    public override string GetLabel() => this._("Training speed: ");

    public override ResourceType? GetResourceType() => ResourceType.Building.TIME;

    protected override int GetInternalValue(ICityEntityConfig config) => queues.GetProductionSpeed(config);
}
