/*
 * Fills one row of the player ranking with the rank, portrait, guild name and banner. The shared
 * texts and the click handling are left to Show in RankingRow.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Fellowships.Banners;

namespace Tessary.Client.Game.Social.Rankings;

public sealed class PlayerRankingSlot : RankingRow
{
    [Wired] private readonly Text guildNameText = null!;
    [Wired] private readonly Image avatarImage = null!;
    [Wired] private readonly GuildBannerMediator banner = null!;

    public void Setup(
        bool isOwn, PlayerRanking ranking, ISettings settings, Sprite? portrait, Action<PlayerRanking, Node> clickAction)
    {
        // The row's click passes only its node, so the lambda adds the ranking it was set up with.
        Show(ranking, ranking.Player.Name, isOwn, row => clickAction(ranking, row));
        avatarImage.Sprite = portrait;
        guildNameText.Text = ranking.GuildInfo?.Name ?? "";
        // The banner is switched both ways on each call, so a row that is set up again for a
        // player without a guild doesn't keep the earlier banner.
        banner.Node.SetActive(ranking.IsInGuild);
        if (ranking.GuildInfo is { } guild)
            banner.SetGuildBanner(guild.Banner, settings);
    }
}
