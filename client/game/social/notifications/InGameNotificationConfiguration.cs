namespace Tessary.Client.Game.Social.Notifications;

[Place(74)]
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
            .As<INotificationFilterDataProvider>().As<INotificationFilterSetter>().FilledBy<NotificationFilterStaticDataController>();
    }

    protected override void BindControllers() => Controller<InGameNotificationController>();
}
