/*
 * Lists a user's connection states, with Unknown as the default value.
 */
namespace Tessary.Client.Core.Communication.Chat;

public enum UserStatus
{
    Unknown,
    Online,
    Offline,
}
