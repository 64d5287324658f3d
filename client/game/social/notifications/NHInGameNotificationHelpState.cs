namespace Tessary.Client.Game.Social.Notifications;

public enum NHInGameNotificationHelpState
{
    NO_HELP,
    HELP,

    /// <summary>Help given in return earns a bonus.</summary>
    HELP_BACK,
}
