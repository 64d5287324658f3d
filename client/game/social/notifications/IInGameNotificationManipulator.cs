using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Social.Notifications;

public interface IInGameNotificationManipulator
{
    void UpdateNotificationsList(List<AbstractNotificationVO> records);

    void SetNotificationFilterGroupState(NotificationFilterGroup group, bool isShown);

    /// <summary>Of all that is told of that player's help.</summary>
    void UpdateNotificationHelpState(int otherPlayerId, NHInGameNotificationHelpState state);
}
