using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Rankings;

/// <summary>A fellowship's place in the ranking of an event.</summary>
public abstract class GuildBasedEventRankingRow : Component
{
    [Wired] private readonly Text rankText = null!, nameText = null!, pointsText = null!;
    [Wired] private readonly GuildBannerMediator banner = null!;
    [Wired] private readonly Node ownMark = null!;
    [Wired] private readonly Button rowButton = null!;

    protected void Show(ISettings settings, IRanking ranking, IGuildInfo guild, bool isOwn, Action onClick)
    {
        (rankText.Text, nameText.Text, pointsText.Text) = (ranking.Rank.ToString(), guild.Name, ranking.Points.ToString());
        banner.SetGuildBanner(guild.Banner, settings);
        ownMark.SetActive(isOwn);
        rowButton.RemoveAllListeners();
        rowButton.Clicked += onClick;
    }
}
