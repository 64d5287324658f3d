/*
 * Binds one model to both the reading and the writing interface for gift notifications, and
 * registers the controller.
 */
namespace Tessary.Client.Game.Rewards.Gifts;

public sealed class GiftNotificationConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<GiftNotificationModel>().As<IGiftNotificationDataProvider>()
        .As<IGiftNotificationDataManipulator>();

    protected override void BindControllers() => Controller<GiftNotificationController>();
}
