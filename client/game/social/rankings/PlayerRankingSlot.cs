using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Fellowships.Banners;

namespace Tessary.Client.Game.Social.Rankings;

public sealed class PlayerRankingSlot : Component
{
    [Wired] private readonly Text rankText = null!, pointsText = null!, nameText = null!, guildNameText = null!;
    [Wired] private readonly Image avatarImage = null!;
    [Wired] private readonly GuildBannerMediator banner = null!;
    [Wired] private readonly Node ownMark = null!;
    [Wired] private readonly Button rowButton = null!;

    public void Setup(
        bool isOwn, PlayerRanking ranking, ISettings settings, Sprite? portrait, Action<PlayerRanking, Node> clickAction)
    {
        ownMark.SetActive(isOwn);
        avatarImage.Sprite = portrait;
        (rankText.Text, pointsText.Text) = (ranking.Rank.ToString(), ranking.Points.ToString());
        (nameText.Text, guildNameText.Text) = (ranking.Player.Name ?? "", ranking.GuildInfo?.Name ?? "");
        banner.Node.SetActive(ranking.IsInGuild);
        if (ranking.GuildInfo is { } guild)
            banner.SetGuildBanner(guild.Banner, settings);
        rowButton.RemoveAllListeners();
        rowButton.Clicked += () => clickAction(ranking, rowButton.Node);
    }
}
