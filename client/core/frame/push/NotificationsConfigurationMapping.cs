/*
 * Binds the notification service and its controller, except in Amazon builds and under UI
 * automation, where neither is bound here.
 */
using Tessary.Client.Core.Libraries.Notifications;

namespace Tessary.Client.Core.Frame.Push;

public sealed class NotificationsConfigurationMapping : QuorConfigurationMapping
{
    protected override void BindControllers()
    {
        if (BuildDefines.IsAmazonBuild || BuildDefines.IsUIAutomationActive)
            return;
        Container.Bind<INotificationsService>().ToMethod(_ => new NotificationsService());
        Controller<NotificationsController>();
    }
}
