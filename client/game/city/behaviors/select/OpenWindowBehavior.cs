using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Behaviors.Select;

/// <summary>Opens a window about the building without selecting it. For rules that name the window.</summary>
public sealed class OpenWindowBehavior(Dialog<ICityEntity> window, OpenDialogCommand openDialog) : ISelectBehavior
{
    public void Execute(CityEntityView view) => openDialog.Execute(window, view.CityEntity);
}
