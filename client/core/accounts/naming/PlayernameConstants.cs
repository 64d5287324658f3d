/*
 * Holds the limits for the length of a player name, 4 and 24.
 */
namespace Tessary.Client.Core.Accounts.Naming;

public static class PlayernameConstants
{
    public const int CHARACTER_MINIMUM = 4, CHARACTER_MAXIMUM = 24;
}
