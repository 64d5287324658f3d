using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Behaviors.Select;

/// <summary>Opens the given window for the tapped building, without selecting the building.</summary>
public sealed class OpenWindowBehavior(Dialog<ICityEntity> window, OpenDialogCommand openDialog) : ISelectBehavior
{
    public void Execute(CityEntityView view) => openDialog.Execute(window, view.CityEntity);
}
