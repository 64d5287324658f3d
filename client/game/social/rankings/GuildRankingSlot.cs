using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Fellowships.Banners;

namespace Tessary.Client.Game.Social.Rankings;

public sealed class GuildRankingSlot : Component
{
    [Wired] private readonly Text rankText = null!, nameText = null!, membersText = null!, pointsText = null!;
    [Wired] private readonly GuildBannerMediator banner = null!;
    [Wired] private readonly Node ownMark = null!;
    [Wired] private readonly Button rowButton = null!;

    public void Setup(int? ownGuildId, ISettings settings, GuildRanking ranking, Action<GuildRanking, Node> clickAction)
    {
        ownMark.SetActive(ownGuildId == ranking.GuildInfo.Id);
        (rankText.Text, pointsText.Text) = (ranking.Rank.ToString(), ranking.Points.ToString());
        nameText.Text = ranking.GuildInfo.Name;
        membersText.Text = $"{ranking.MembersCount}/{OwnGuildModel.MAX_GUILD_MEMBER}";
        banner.SetGuildBanner(ranking.GuildInfo.Banner, settings);
        rowButton.RemoveAllListeners();
        rowButton.Clicked += () => clickAction(ranking, rowButton.Node);
    }
}
