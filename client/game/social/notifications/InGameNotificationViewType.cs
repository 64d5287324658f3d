namespace Tessary.Client.Game.Social.Notifications;

/// <summary>Each has a row of its own, in this order.</summary>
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
