/*
 * Tells group, fellowship, system and one-to-one conversations apart.
 */
namespace Tessary.Client.Game.Social.Messages;

public enum ConversationType
{
    GROUP,
    FELLOWSHIP,
    SYSTEM,
    ONE_TO_ONE,
}
