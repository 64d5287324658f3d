/*
 * Lists the top fellowships and shows the player's own one, or a default banner, separately.
 * ShowOwnGuild fills the own place from the guild model, at setup and after OwnGuildChangedSignal.
 * When a ranking arrives, OnRankingUpdated replaces rank and points with those from the list. A
 * click on a row opens the context tooltip for that fellowship.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Social.Contexts;

namespace Tessary.Client.Game.Social.Rankings;

public sealed class GuildRankingListMediator : RankingListMediator<GuildRanking, GuildRankingSlot>
{
    [Wired] private readonly GuildBannerMediator banner = null!;
    [Wired] private readonly Node defaultBanner = null!;
    [Wired] private readonly NumberContainerView ownRank = null!, ownPoints = null!;
    [Wired] private readonly FellowshipContextTooltip contextTooltip = null!;

    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly RequestTopGuildRankingsCommand requestRankings = null!;

    protected override void SetupUI()
    {
        base.SetupUI();
        ShowOwnGuild();
    }

    protected override RankingType GetRankingType() => RankingType.Fellowship;

    protected override void RequestRanking() => requestRankings.Execute();

    protected override void OnRankingUpdated()
    {
        base.OnRankingUpdated();
        // The own fellowship may be missing from the loaded entries; the numbers already shown
        // then stay.
        if (Ranking.Values.FirstOrDefault(each => ownGuild.IsOwnGuild(each.GuildInfo.Id)) is not { } own)
            return;
        ownRank.SetNumber(own.Rank);
        ownPoints.SetNumber(own.Points);
    }

    /// <summary>
    /// The id is null for a player without a fellowship, and no row is then marked as the own one.
    /// </summary>
    protected override void FillRow(GuildRankingSlot row, GuildRanking ranking) =>
        row.Setup(ownGuild.GetUsersGuild()?.Id, settings, ranking, OnSlotClicked);

    [Inject]
    private void Initialize(GuildRankingUpdatedSignal updated, OwnGuildChangedSignal guildChanged)
    {
        Subscribe(updated, OnRankingUpdated);
        Subscribe(guildChanged, ShowOwnGuild);
    }

    private void ShowOwnGuild()
    {
        var guild = ownGuild.GetUsersGuild();
        ownRank.Show(guild is not null);
        ownPoints.Show(guild is not null);
        // The two banners exclude each other: exactly one of them is active after this method.
        banner.Node.SetActive(guild is not null);
        defaultBanner.SetActive(guild is null);
        if (guild is null)
            return;
        // Taken from the guild model, so there are numbers even before a ranking has arrived or if
        // the fellowship is not in it.
        ownRank.SetNumber(guild.Rank);
        ownPoints.SetNumber(guild.Points);
        banner.SetGuildBanner(guild.Banner, settings);
    }

    private void OnSlotClicked(GuildRanking ranking, Node row)
    {
        // The rows share one tooltip, so one that is still open is hidden without animation before
        // it appears at the clicked row.
        contextTooltip.HideTooltip(forceNonAnimated: true);
        contextTooltip.ShowTooltip(new(ranking.GuildInfo, true, contextTooltip), row);
    }
}
