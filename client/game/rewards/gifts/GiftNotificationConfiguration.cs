namespace Tessary.Client.Game.Rewards.Gifts;

[Place(105)]
public sealed class GiftNotificationConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<GiftNotificationModel>().As<IGiftNotificationDataProvider>()
        .As<IGiftNotificationDataManipulator>();

    protected override void BindControllers() => Controller<GiftNotificationController>();
}
