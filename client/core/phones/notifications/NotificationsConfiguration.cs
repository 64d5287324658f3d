/*
 * Holds the choices for initialising notifications; the push gateway is contacted only if
 * ShouldRegisterPushGateway is true and Type is LocalAndRemote.
 */
namespace Tessary.Client.Core.Phones.Notifications;

public readonly record struct NotificationsConfiguration(
    NotificationsEnvironment Environment, NotificationsType Type, bool ShouldRegisterPushGateway)
{
    public override string ToString() =>
        $"NotificationsConfiguration:\nEnvironment: {Environment}\nType: {Type}" +
        $"\nShouldRegisterPushGateway: {ShouldRegisterPushGateway}";
}
