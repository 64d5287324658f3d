using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Social.Notifications;

public sealed class NotificationFilterStaticDataController(INotificationFilterSetter filters)
    : StaticDataController<NotificationFilterGroupVO>(StaticDataConfiguration.NOTIFICATION_FILTER)
{
    protected override void SetConfigModelInternal(List<NotificationFilterGroupVO> rows) =>
        filters.SetNotificationFilterGroups(rows.Select(row => new NotificationFilterGroup(row)));
}

public sealed class InGameNotificationConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<InGameNotificationsUpdatedSignal>().FiredBy<InGameNotificationModel>();
        Signal<InGameNotificationUpdatedSignal>();
    }

    protected override void BindCommands()
    {
        Command<GetNotificationCommand>().To((InGameNotificationController c) => c.GetNotifications);
        Command<SetNotificationFilterGroupStateCommand>().To((InGameNotificationController c) => c.SetFilterState);
    }

    protected override void BindModels()
    {
        Model<InGameNotificationFactory>().AsSelf();
        Model<InGameNotificationModel>()
            .As<IInGameNotificationModelDataProvider>()
            .As<IInGameNotificationManipulator>(onlyFor: typeof(InGameNotificationController));
        Model<NotificationFilterModel>()
            .As<INotificationFilterDataProvider>().As<INotificationFilterSetter>()
            .FilledBy<NotificationFilterStaticDataController>();
    }

    protected override void BindControllers() => Controller<InGameNotificationController>();
}
