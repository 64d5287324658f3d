using Tessary.Api.Records;
using Tessary.Client.Game.Resources;
using static Tessary.Client.Game.Social.Notifications.InGameNotificationViewType;

namespace Tessary.Client.Game.Social.Notifications;

public enum NHInGameNotificationHelpState
{
    NO_HELP,
    HELP,

    /// <summary>The other player has helped first, so the player earns a bonus for helping back.</summary>
    HELP_BACK,
}

public sealed class NHInGameNotification(NeighborlyHelpNotificationVO vo, int ownPlayerId)
    : AbstractInGameNotification(vo, NHHelp)
{
    public NHInGameNotificationHelpState HelpState { get; set; } =
        vo.other_player?.player_id == ownPlayerId || vo.visit_state is NotificationVisitVO ? NHInGameNotificationHelpState.NO_HELP
        : vo.visit_state is NeighborlyHelpBackVO { countDown: > 0 } ? NHInGameNotificationHelpState.HELP_BACK
        : NHInGameNotificationHelpState.HELP;

    public override string Info => this._("%s polished your %s", OtherPlayer.Name ?? "", vo.entityName ?? "");
}

public sealed class TradeAcceptedInGameNotification(TradeAcceptedNotificationVO vo)
    : AbstractInGameNotification(vo, TradeAccepted)
{
    public Resource OfferResource { get; } = new(vo.offer);

    public Resource NeedResource { get; } = new(vo.need);

    public override string Info => string.IsNullOrEmpty(OtherPlayer.Name)
        ? this._("Your Trade was accepted!")
        : this._("%s has accepted your trade!", OtherPlayer.Name);
}

public sealed class TradedWithMerchantInGameNotification(TradedWithMerchantNotificationVO vo)
    : AbstractInGameNotification(vo, MerchantTraded)
{
    public override string Info => this._("NOTIFICATION|%s has traded with your Merchant.", OtherPlayer.Name ?? "");
}

public sealed class CauldronStateChangeInGameNotification(CauldronStateChangeNotificationVO vo)
    : AbstractInGameNotification(vo, CauldronStateChange)
{
    public override string? Info => Type switch
    {
        "cauldron_brewing" => this._("CAULDRON|I brought fresh ingredients for the Cauldron, my Lord!"),
        "cauldron_end" => this._("CAULDRON|Don't forget to spend all Witch Points before I leave!"),
        _ => null,
    };
}

public sealed class SeasonPassAutoCollectNotification(SeasonPassNotificationVO vo)
    : AbstractInGameNotification(vo, SeasonPassAutoCollect)
{
    public override string? Info => Type switch
    {
        "season_pass_daily_chest_collected" =>
            this._("SEASON_PASS|You have opened a Daily Chest. The reward is added to your inventory."),
        "season_pass_end_rewards_collected" =>
            this._("SEASON_PASS|The Season is over! Unclaimed rewards were added to your inventory."),
        _ => null,
    };
}

public sealed class AncientWonderResearchFinishedNotification(AncientWonderResearchFinishedNotificationVO vo)
    : AbstractInGameNotification(vo, AncientWonderResearchFinished)
{
    private const string ClickedKey = "clicked_aw_notifications";

    public int EntityId => vo.entityId;

    /// <summary>Whether the player can click the notification. This is possible only once on each device.</summary>
    public bool Clickable => !ReadClicked().Contains(Id);

    public override string Info => this._("AW|The research of %s has been completed.", vo.entityName ?? "");

    /// <summary>Deletes the stored clicks, except those on notifications with the given ids.</summary>
    public static void KeepClicksOn(IEnumerable<int> ids) =>
        PlayerPrefsHelper.SetList(ClickedKey, ReadClicked().Intersect(ids));

    public void SetClicked() => PlayerPrefsHelper.SetList(ClickedKey, ReadClicked().Append(Id).Distinct());

    private static List<int> ReadClicked() => PlayerPrefsHelper.GetList<int>(ClickedKey);
}

public sealed class AncientWonderResearchContributedNotification(AncientWonderResearchContributedNotificationVO vo)
    : AbstractInGameNotification(vo, AncientWonderResearchContributed)
{
    public int KpAmount => vo.knowledgePoints;

    public override string Info =>
        this._("AW|%s has contributed to the research of %s.", OtherPlayer.Name ?? "", vo.entityName ?? "");
}

public sealed class GuildNotification(GuildNotificationVO vo, int ownPlayerId) : AbstractInGameNotification(vo, Guild)
{
    public const string GUILD_LEFT_TYPE = "guild_left";

    public override string Info
    {
        get
        {
            var guild = vo.guild_name ?? "";
            var name = OtherPlayer.Name ?? "";
            return (Type == GUILD_LEFT_TYPE, OtherPlayer.Id == ownPlayerId) switch
            {
                (true, true) => this._("GUILDS|You are no longer part of the Fellowship %s", guild),
                (true, false) => this._("GUILDS|%s is no longer part of the Fellowship %s", name, guild),
                (false, true) => this._("GUILDS|You have joined the Fellowship %s", guild),
                (false, false) => this._("GUILDS|%s has joined the Fellowship %s", name, guild),
            };
        }
    }
}
