namespace Tessary.Client.Game.Social.Mail;

public interface IMessagesDataProvider
{
    MessagesMailbox GetMailBox(MessagesMailboxType type);

    /// <summary>Not twice, nor what the game itself has written.</summary>
    bool CanMessageBeReported(IMessagePost post);
}
