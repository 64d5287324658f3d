/*
 * Extends the common ranking row with a fellowship's banner, for rows of events. Derived rows call
 * this Show, which passes ranking, name and ownership on to RankingRow and then sets the banner.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Rankings;

/// <summary>A row with a fellowship's rank in an event.</summary>
public abstract class GuildBasedEventRankingRow : RankingRow
{
    [Wired] private readonly GuildBannerMediator banner = null!;

    protected void Show(ISettings settings, IRanking ranking, IGuildInfo guild, bool isOwn, Action onClick)
    {
        // RankingRow hands the clicked node to its callback; it is dropped here because onClick
        // takes no argument.
        Show(ranking, guild.Name, isOwn, _ => onClick());
        banner.SetGuildBanner(guild.Banner, settings);
    }
}
