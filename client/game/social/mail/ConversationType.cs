namespace Tessary.Client.Game.Social.Mail;

public enum ConversationType
{
    GROUP,
    FELLOWSHIP,
    SYSTEM,
    ONE_TO_ONE,
}
