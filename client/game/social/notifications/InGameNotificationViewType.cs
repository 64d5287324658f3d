namespace Tessary.Client.Game.Social.Notifications;

/// <summary>The kinds of rows in the list of notifications. Each value is the index of the template for such a row.</summary>
public enum InGameNotificationViewType
{
    NHHelp,
    TradeAccepted,
    MerchantTraded,
    CauldronStateChange,
    SeasonPassAutoCollect,
    AncientWonderResearchFinished,
    AncientWonderResearchContributed,
    Guild,
}
