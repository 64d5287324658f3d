/*
 * Shows a fellowship in the general ranking with its banner and its members out of the maximum. A
 * click passes on the row's node as well, so that the caller can place a tooltip there.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Fellowships.Banners;

namespace Tessary.Client.Game.Social.Rankings;

public sealed class GuildRankingSlot : RankingRow
{
    [Wired] private readonly Text membersText = null!;
    [Wired] private readonly GuildBannerMediator banner = null!;

    public void Setup(int? ownGuildId, ISettings settings, GuildRanking ranking, Action<GuildRanking, Node> clickAction)
    {
        // If ownGuildId is null, the comparison with an id is false.
        Show(ranking, ranking.GuildInfo.Name, ownGuildId == ranking.GuildInfo.Id, row => clickAction(ranking, row));
        membersText.Text = $"{ranking.MembersCount}/{OwnGuildModel.MAX_GUILD_MEMBER}";
        banner.SetGuildBanner(ranking.GuildInfo.Banner, settings);
    }
}
