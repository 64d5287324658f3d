using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Errors;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.Social.Notifications;

/// <summary>The row of a notification about a building. A click can open the building's window.</summary>
public abstract class AbstractNotificationForConnectedEntitySlot<T> : BaseInGameNotificationSlot<T> where T : IInGameNotification
{
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly IGameStateModelDataProvider gameState = null!;

    protected void Open(ICityEntity? entity, Dialog<ICityEntity> window, DialogBase content)
    {
        if (entity is null)
            ErrorTracking.RecordException(
                "CityEntityForNotificationNotFound",
                $"Attempted to redirect to city entity but it was not found. Dialog to show was: {window}");
        else if (!entity.IsConnected)
            openDialog.Execute(DialogConstants.GenericErrorPopup, new BuildingDisconnectedErrorPopupParams());
        else if (gameState.CurrentGameStateId == GameStateId.City)
            openDialog.Execute(window, entity, content);
    }
}
