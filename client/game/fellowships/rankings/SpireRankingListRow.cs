using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Tooltips.Items;
using Tessary.Client.Game.Events.Trophies;
using Tessary.Client.Game.Fellowships.Banners;

namespace Tessary.Client.Game.Fellowships.Rankings;

public sealed class SpireRankingListRow : Component
{
    [Wired] private readonly Text rankText = null!, nameText = null!, pointsText = null!;
    [Wired] private readonly GuildBannerMediator banner = null!;
    [Wired] private readonly Node ownMark = null!;
    [Wired] private readonly Button rowButton = null!;
    [Wired] private readonly Image trophyImage = null!;
    [Wired] private readonly TrophyTooltip trophyTooltip = null!;

    public void Setup(
        ISettings settings, ITrophyConfig? trophy, Sprite? trophyIcon, SpireRankingList ranking, bool isOwn, Action<SpireRankingList> clickAction)
    {
        trophyImage.Node.SetActive(trophy is not null);
        trophyImage.Sprite = trophyIcon;
        if (trophy is not null)
            trophyTooltip.SetParam(new TrophyTooltipParams(trophy, TrophyType.SpireOrbs));
        (rankText.Text, nameText.Text, pointsText.Text) = (ranking.Rank.ToString(), ranking.Guild.Name, ranking.Points.ToString());
        banner.SetGuildBanner(ranking.Guild.Banner, settings);
        ownMark.SetActive(isOwn);
        rowButton.RemoveAllListeners();
        rowButton.Clicked += () => clickAction(ranking);
    }
}
