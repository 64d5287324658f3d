using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Behaviors.Select;

/// <summary>If the storage is full, tells the player that this is why the building's production was not collected.</summary>
public sealed class SelectEntityIfStorageIsFullBehavior(
    CitySelectEntityCommand select, ICityEntityProductionDataProvider production, CollectionNotices notices,
    OpenDialogCommand openDialog) : SelectEntityBehavior(select)
{
    public override void Execute(CityEntityView view)
    {
        if (!production.IsCapReached(view.CityEntity))
            return;
        if (view.CityEntity.Type.UsesProductionQueue)
        {
            openDialog.Execute(DialogConstants.FullStoragePopup, view.CityEntity);
            return;
        }

        notices.ShowStorageFull(view);
        base.Execute(view);
    }
}
