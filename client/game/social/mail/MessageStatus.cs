namespace Tessary.Client.Game.Social.Mail;

public enum MessageStatus
{
    NEW,
    READ,
}
