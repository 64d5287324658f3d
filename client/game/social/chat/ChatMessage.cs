namespace Tessary.Client.Game.Social.Chat;

/// <param name="Id">The server's; empty for what it has not confirmed, and for what the game itself says.</param>
/// <param name="SentAt">In UTC.</param>
/// <param name="ReceiverToken">By which the sender knows the own line again.</param>
public sealed record ChatMessage(string Id, int SenderId, DateTime SentAt, string Text, string? ReceiverToken = null)
{
    public const int SYSTEM_MESSAGE_USER_ID = -999;

    public bool IsOutbound => Id == "" && SenderId != SYSTEM_MESSAGE_USER_ID;
}
