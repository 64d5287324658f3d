using Tessary.Client.Core.Communication.Chat;

namespace Tessary.Client.Game.Social.Chat;

/// <param name="Id">Empty if the server does not know the message.</param>
/// <param name="Timestamp">In seconds since 1970.</param>
public sealed record CoreChatMessage(
    string Id, string ChannelName, long SenderId, long Timestamp, string Text, string? ReceiverToken = null)
{
    public CoreChatMessage(IChatMessage message, string channelName) : this(
        message.Uuid, channelName, message.UserId, message.CreatedAt / 1000, message.Text,
        message.CustomGameData?[ChatConstants.RECEIVER_TOKEN_IDENTIFIER]?.ToString())
    {
    }
}
