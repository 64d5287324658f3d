using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Social.Help;

namespace Tessary.Client.Game.Social.Notifications;

public sealed class InGameNotificationController(IInGameNotificationManipulator manipulator, NHWasGivenSignal helpGiven)
    : QuorController
{
    public void GetNotifications(IRequestCallback callback) =>
        MessageBus.SendBackendMessage(new BaseRequestCallback(callback), new RequestNotificationServiceGetAllNotifications());

    public void SetFilterState(NotificationFilterGroup group, bool isShown) =>
        manipulator.SetNotificationFilterGroupState(group, isShown);

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseNotificationServiceGetAllNotifications>(
            response => manipulator.UpdateNotificationsList(response.ResponseData ?? []));
        Subscribe(
            helpGiven, playerId => manipulator.UpdateNotificationHelpState(playerId, NHInGameNotificationHelpState.NO_HELP));
    }
}
