/*
 * Numbers the reasons why notifications fail; the explicit values stay the same when members are
 * added or reordered.
 */
namespace Tessary.Client.Core.Phones.Notifications;

public enum NotificationsErrorCode
{
    None = 0,
    Unknown = 1,
    NotificationsNotAllowed = 2,
    GatewayRegistrationFailed = 3,
    AlreadyInitialized = 4,
    InitializationFailed = 5,
    DeviceNotSupported = 10,
    FailedToCommunicateWithNative = 100,
    PushServiceInstanceCouldNotBeCreated = 101,
    CouldNotRetrieveDeviceToken = 102,
}
