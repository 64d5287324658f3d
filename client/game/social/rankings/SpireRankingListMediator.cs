/*
 * Fills the fellowship ranking of the spire and the panel with the own fellowship's place. The
 * spire's state decides everything: GetRankingType turns it into a ranking type, RequestRanking
 * picks the matching command, and SetupUI switches the banner and the status panel. SetupUI also
 * keeps the type in shown, which the handler for spire updates compares with the present one to
 * notice a change.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Fellowships.Trophies;
using Tessary.Client.Game.Spire;

namespace Tessary.Client.Game.Social.Rankings;

/// <summary>Ranks fellowships by their orbs in the current spire, or in the previous spire while none is running.</summary>
public sealed class SpireRankingListMediator : RankingListMediator<SpireRankingList, SpireRankingListRow>
{
    [Wired] private readonly GuildBannerMediator banner = null!;
    [Wired] private readonly NumberContainerView ownRank = null!, ownPoints = null!;
    [Wired] private readonly Node ownPlace = null!, topBanner = null!, statusPanel = null!;

    [Inject] private readonly ISpireDataProvider spire = null!;
    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly ITrophyModelDataProvider trophies = null!;
    [Inject] private readonly ITrophySpriteResolver trophySprites = null!;
    [Inject] private readonly GetSpireRankingListCommand requestCurrent = null!;
    [Inject] private readonly GetPreviousSpireRankingListCommand requestPrevious = null!;
    [Inject] private readonly OpenGuildWindowCommand openGuild = null!;

    /// <summary>
    /// The type at the last SetupUI; null before the first, which makes spire updates do nothing
    /// until then.
    /// </summary>
    private RankingType? shown;

    protected override void SetupUI()
    {
        base.SetupUI();
        shown = GetRankingType();
        var guild = ownGuild.GetUsersGuild();
        // Without a fellowship the whole own place is hidden, so its banner and numbers need no
        // values.
        ownPlace.SetActive(guild is not null);
        if (guild is not null)
        {
            banner.SetGuildBanner(guild.Banner, settings);
            ownRank.SetNumber(guild.Rank);
            ownPoints.SetNumber(guild.Points);
        }

        topBanner.SetActive(spire.GetSpireState().IsSpireInactive());
        statusPanel.SetActive(spire.GetSpireState().IsSpireRunning());
    }

    /// <summary>
    /// A locked spire leads to the previous ranking just as an inactive one does. Any other state
    /// that is not running is reported and gives Unknown, for which RequestRanking sends nothing
    /// and adds a report of its own.
    /// </summary>
    protected override RankingType GetRankingType()
    {
        var state = spire.GetSpireState();
        if (state.IsSpireRunning())
            return RankingType.Spire;
        if (state.IsSpireInactive() || state.IsSpireLocked())
            return RankingType.PreviousSpire;
        ErrorTracking.RecordException("CannotGetRankingForSpireState ", $"{state}.");
        return RankingType.Unknown;
    }

    protected override void RequestRanking()
    {
        var type = GetRankingType();
        if (type == RankingType.Spire)
            requestCurrent.Execute();
        else if (type == RankingType.PreviousSpire)
            requestPrevious.Execute();
        else
            ErrorTracking.RecordException("InvalidRankingInSpireRanking", $"{type} ranking is not supported.");
    }

    protected override void FillRow(SpireRankingListRow row, SpireRankingList ranking)
    {
        // The trophy follows from the orbs and can be null; the sprite is looked up only when
        // there is a trophy id.
        var trophy = trophies.GetTrophyConfigForPoints(TrophyType.SpireOrbs, ranking.Points);
        row.Setup(
            settings, trophy, trophy is null ? null : trophySprites.GetTrophySprite(trophy.Id), ranking,
            ownGuild.IsOwnGuild(ranking.Guild.Id), OpenGuild);
    }

    [Inject]
    private void Initialize(SpireRankingListUpdatedSignal updated, SpireDataUpdatedSignal spireUpdated)
    {
        Subscribe(updated, OnRankingUpdated);

        // A spire can begin or end while the ranking is open.
        Subscribe(spireUpdated, () =>
        {
            // Only a change of type rebuilds the window. If shown is Spire and the spire turns
            // inactive, GetRankingType gives PreviousSpire and SetupUI runs; an update within a
            // running spire changes nothing here.
            if (shown is { } type && type != GetRankingType())
                SetupUI();
        });
    }

    private void OpenGuild(SpireRankingList ranking) => openGuild.Execute(ranking.Guild);
}
