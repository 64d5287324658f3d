/*
 * Tells whether a conversation is new or already read.
 */
namespace Tessary.Client.Game.Social.Messages;

public enum MessageStatus
{
    NEW,
    READ,
}
