/*
 * Adds a trophy with its tooltip to a fellowship's ranking row and leaves the rest to Show of the
 * base class.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Fellowships.Trophies;

namespace Tessary.Client.Game.Social.Rankings;

public sealed class SpireRankingListRow : GuildBasedEventRankingRow
{
    [Wired] private readonly Image trophyImage = null!;
    [Wired] private readonly TrophyTooltip trophyTooltip = null!;

    public void Setup(
        ISettings settings, ITrophyConfig? trophy, Sprite? trophyIcon, SpireRankingList ranking, bool isOwn,
        Action<SpireRankingList> clickAction)
    {
        // The node is switched both ways, so filling the row again without a trophy hides the
        // earlier icon.
        trophyImage.Node.SetActive(trophy is not null);
        trophyImage.Sprite = trophyIcon;
        if (trophy is not null)
            trophyTooltip.SetParam(new TrophyTooltipParams(trophy, TrophyType.SpireOrbs));
        Show(settings, ranking, ranking.Guild, isOwn, () => clickAction(ranking));
    }
}
