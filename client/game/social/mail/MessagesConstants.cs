namespace Tessary.Client.Game.Social.Mail;

public static class MessagesConstants
{
    /// <summary>The author's id in messages that the game itself writes.</summary>
    public const int MESSAGES_SUPPORT_USER_ID = -1;

    public const int MAX_RECIPIENTS = 50;
    public const int MAX_SUBJECT_LENGTH = 100;
    public const int MAX_MESSAGE_LENGTH = 2000;
    public const int MIN_REPORT_PLAYER_LENGTH = 10;
    public const int MAX_REPORT_PLAYER_LENGTH = 200;

    public const string UI_PORTRAIT_ID_SUPPORT_SPRITE_NAME = "portrait_id_support";
}
