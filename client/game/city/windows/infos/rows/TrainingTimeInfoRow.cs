/*
 * Shows the production speed that the queue data gives for a building's config, next to the TIME
 * resource type. The number is passed on without conversion.
 */
using Tessary.Client.Game.Model.Production;
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.City.Windows.Infos.Rows;

public sealed class TrainingTimeInfoRow(IProductionQueueDataProvider queues) : BuildingInfoRow
{
    public override string GetLabel() => this._("Training speed: ");

    public override ResourceType? GetResourceType() => ResourceType.Building.TIME;

    protected override int GetInternalValue(ICityEntityConfig config) => queues.GetProductionSpeed(config);
}
