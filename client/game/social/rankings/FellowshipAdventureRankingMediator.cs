/*
 * Lists the fellowships of an adventure with their rewards, and shows the place of the player's
 * own fellowship separately. One class serves two rankings: rankingType selects both the command
 * that requests the data and the stored rank that is shown as the own one.
 * FellowshipRankingUpdatedSignal refreshes the rows and the own place together. The content closes
 * when the adventure ends or the player is no longer in a fellowship.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Social.Rankings;

/// <summary>
/// Shows the ranking of fellowships in the current or the previous adventure, as set by <see cref="rankingType"/>.
/// </summary>
public sealed class FellowshipAdventureRankingMediator
    : RankingListMediator<FellowshipAdventureRanking, FellowshipAdventureRankingRow>
{
    /// <summary>
    /// Must be FellowshipAdventure or PreviousFellowshipAdventure; for another value RequestRanking
    /// reports an error and requests nothing.
    /// </summary>
    [Wired] private readonly RankingType rankingType;
    [Wired] private readonly GuildBannerMediator banner = null!;
    [Wired] private readonly Node ownPlace = null!;
    [Wired] private readonly NumberContainerView ownRank = null!, ownPoints = null!, fellowshipPoints = null!;
    [Wired] private readonly RewardTooltip rewardTooltip = null!;

    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly ICurrentRankDataProvider currentRanks = null!;
    [Inject] private readonly IResourceInfoFactory infos = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly FellowshipAdventureGetCurrentRankingCommand requestCurrent = null!;
    [Inject] private readonly FellowshipAdventureGetPreviousRankingCommand requestPrevious = null!;
    [Inject] private readonly OpenGuildWindowCommand openGuild = null!;

    protected override void SetupUI()
    {
        base.SetupUI();
        // Uses the rank that is already in the model, if there is one; OnRankingUpdated repeats
        // this with newer data.
        ShowOwnPlace();
    }

    protected override RankingType GetRankingType() => rankingType;

    protected override void RequestRanking()
    {
        if (rankingType == RankingType.FellowshipAdventure)
            requestCurrent.Execute();
        else if (rankingType == RankingType.PreviousFellowshipAdventure)
            requestPrevious.Execute();
        else
            ErrorTracking.RecordException("UnexpectedRanking", $"{rankingType} was not expected for {Node.Name}");
    }

    protected override void OnRankingUpdated()
    {
        base.OnRankingUpdated();
        ShowOwnPlace();
    }

    /// <summary>
    /// The reward list keeps its null entries, so its count and positions match ranking.Rewards.
    /// </summary>
    protected override void FillRow(FellowshipAdventureRankingRow row, FellowshipAdventureRanking ranking) => row.Setup(
        settings, ranking, ownGuild.IsOwnGuild(ranking.Guild.Id), [.. ranking.Rewards.Select(CreateReward)],
        clicked => openGuild.Execute(clicked.Guild));

    [Inject]
    private void Initialize(
        FellowshipRankingUpdatedSignal updated, SeasonalEventFinishedSignal finished, OwnGuildChangedSignal guildChanged)
    {
        Subscribe(updated, OnRankingUpdated);
        this.CloseWithEvent(finished, SeasonalEventType.FELLOWSHIP_ADVENTURE);
        // Joining or switching a fellowship also raises this signal, so membership is checked
        // before closing.
        Subscribe(guildChanged, () =>
        {
            if (!ownGuild.IsInGuild)
                Close();
        });
    }

    private void ShowOwnPlace()
    {
        var own = currentRanks.GetCurrentPlayerRank(rankingType);
        // The own place needs both a stored rank and a fellowship; without either it is hidden.
        ownPlace.SetActive(own is not null && ownGuild.IsInGuild);
        // Returns with the old numbers still in the fields, which does no harm because their node
        // has just been hidden.
        if (own is null || ownGuild.GetUsersGuild() is not { } guild)
            return;
        banner.SetGuildBanner(guild.Banner, settings);
        ownRank.SetNumber(own.Rank);
        // These points come from the stored rank, fellowshipPoints from the fellowship itself, so
        // the two numbers can differ.
        ownPoints.SetNumber(own.Points);
        fellowshipPoints.SetNumber(guild.Points);
    }

    /// <summary>
    /// Returns null, after a report, for a reward that has no display info. The row then shows an
    /// empty view in its place and the other rewards are not affected.
    /// </summary>
    private ClickableReward? CreateReward(IReward reward)
    {
        // Black stands in when the settings provide no font colours.
        if (infos.CreateResourceInfoFromReward(reward, settings.GetFontColors()?.Dark ?? Color.Black) is { } info)
            return new ClickableReward(info, reward, ShowTooltip);
        ErrorTracking.RecordException(
            "FellowshipAdventureRankingRewardUnknown", $"The given reward can not be displayed: {reward}");
        return null;
    }

    private void ShowTooltip(IReward reward, Node clicked)
    {
        // One tooltip serves the whole list, so the reward has to be set before it is shown;
        // otherwise it would open with the one clicked before.
        rewardTooltip.SetReward(reward);
        rewardTooltip.ShowTooltip(clicked);
    }
}
