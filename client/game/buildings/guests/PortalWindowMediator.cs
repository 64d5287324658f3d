/*
 * Prepares a portal's window before the shared setup in the base class: it picks the help screen
 * and requests a production queue that is not there yet. Both steps are skipped if the dialog
 * parameter is not a city entity.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.Hud.Help;

namespace Tessary.Client.Game.Buildings.Guests;

public sealed class PortalWindowMediator : BaseCityEntityWindowMediator
{
    [Inject] private readonly IProductionQueueDataProvider queues = null!;
    [Inject] private readonly GetProductionQueueCommand getProductionQueue = null!;

    public override void Init(OpenedDialogData dialogData)
    {
        if (dialogData.DialogParams is ICityEntity { CityEntityConfig: var config })
        {
            DialogComponent.HelpScreenKey =
                config.BaseEntityName.Contains(CityEntityBaseNameConstants.GR9_PORTAL) ? HelpScreenDataType.Constructs : "";
            // Only a QUEUED production with a non-empty queue id is requested, and not if the
            // provider already holds its queue.
            if (config.Production is { QueueId: { Length: > 0 } id } production && production.HasPolicy(ProductionPolicy.QUEUED)
                && queues.GetProductionQueue(id) is null)
                getProductionQueue.Execute(id);
        }

        base.Init(dialogData);
    }
}
