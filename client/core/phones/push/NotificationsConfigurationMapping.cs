/*
 * Binds the notifications service and registers its controller, except in Amazon builds and during
 * UI automation, where neither is set up.
 */
using Tessary.Client.Core.Phones.Notifications;

namespace Tessary.Client.Core.Phones.Push;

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
