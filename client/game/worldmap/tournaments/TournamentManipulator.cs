/*
 * Turns the server's tournament records into client objects, writes them to the model and fires
 * the matching signal. The controller calls the update methods when an answer arrives. The model
 * is written before the signal fires, so that listeners can read the new values from it. The two
 * Save methods instead remember that an animation or popup was shown, so that it isn't repeated in
 * the same tournament.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Fellowships.Perks;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>Stores what the server sends about the tournament.</summary>
public interface ITournamentManipulator
{
    bool DidShowTournamentEndDialog { set; }

    void UpdateTournamentPoints(int totalPoints);

    void UpdateTournamentOverview(TournamentOverviewVO vo);

    void UpdateTournamentProvincesOverview(ProvincesOverviewVO vo);

    void SetTotalTournamentProvinceUpgradeTime(int seconds);

    /// <summary>Remembers that the animation has been played in the current tournament.</summary>
    void SaveChestTransitionAnimationPlayed();

    /// <summary>Remembers that the popup has been shown in the current tournament.</summary>
    void SaveBonusChestPopupShown();

    void UpdateTournamentArchivePoints(SeasonalEventPointsArchiveVO? vo);
}

public sealed class TournamentManipulator(
    ITournamentModelSetter model, ITournamentDataProvider tournament, IOwnGuildModel ownGuild,
    IOwnPlayerModelDataProvider ownPlayer,
    IDefaultRewardVOConverter rewards, TournamentPointsUpdatedSignal.Trigger pointsUpdated,
    TournamentOverviewUpdatedSignal.Trigger overviewUpdated, TournamentProvincesOverviewUpdatedSignal.Trigger provincesUpdated,
    TournamentPointsArchiveUpdatedSignal.Trigger archiveUpdated) : ITournamentManipulator
{
    public bool DidShowTournamentEndDialog
    {
        set => model.DidShowTournamentEndDialog = value;
    }

    public void UpdateTournamentPoints(int totalPoints)
    {
        model.UpdateTournamentPoints(totalPoints);
        pointsUpdated.Fire();
    }

    public void UpdateTournamentOverview(TournamentOverviewVO vo)
    {
        // Without a fellowship this is empty, and the contributors get no GuildMember.
        var members = ownGuild.GetUsersGuild()?.Members ?? [];
        // Ranks follow the order of the server's list, so the first entry gets 0 + 1 = 1. A
        // contributor who is no longer a member stays in the list with a null GuildMember.
        List<ITournamentContributor> contributors =
        [
            .. (vo.contributors ?? []).Select((each, index) => new TournamentContributor(
                each, index + 1, members.FirstOrDefault(member => member.Id == each.player?.player_id))),
        ];
        var spent = vo.pointsArchiveSpent?.points ?? 0;
        model.UpdateTournamentOverview(new TournamentOverview(contributors, rewards.ConvertRewards(vo.rewards)));
        // Null if the player has no entry, which the data provider reports as 0 own points.
        model.UpdatePlayerOwnedContributor(contributors.Find(each => each.BasePlayer?.Id == ownPlayer.Id));
        model.UpdateUsedArchivePoints(spent);
        // The total is rebuilt with the spent archive points counted in: contributors with 300 and
        // 150 points and 50 spent points give 500. This also fires the points signal, so the
        // overview, the own entry and the spent points must be stored by now.
        UpdateTournamentPoints(contributors.Sum(each => each.Score) + spent);
        overviewUpdated.Fire();
    }

    public void UpdateTournamentProvincesOverview(ProvincesOverviewVO vo)
    {
        model.UpdateTournamentProvincesOverview(new ProvincesOverview(vo, rewards));
        provincesUpdated.Fire();
    }

    public void SetTotalTournamentProvinceUpgradeTime(int seconds) => model.SetTotalTournamentProvinceUpgradeTime(seconds);

    public void SaveChestTransitionAnimationPlayed() => Save(TournamentConstants.BONUS_CHEST_TRANSITION_SHOWN_TOURNAMENT_ID);

    public void SaveBonusChestPopupShown() => Save(TournamentConstants.BONUS_CHEST_POPUP_SHOWN_TOURNAMENT_ID);

    /// <summary>
    /// A null record is still wrapped and stored, and the signal fires either way.
    /// </summary>
    public void UpdateTournamentArchivePoints(SeasonalEventPointsArchiveVO? vo)
    {
        model.UpdateTournamentPointsArchive(new SeasonalEventPointsArchive(vo));
        archiveUpdated.Fire();
    }

    /// <summary>
    /// Stores the event's id under a key for this player and world. The data provider compares it
    /// with the id of the running event, so a later tournament with a higher id shows the animation
    /// again.
    /// </summary>
    private void Save(string baseKey)
    {
        // The tournament may have ended while its window was closing.
        if (tournament.GetCurrentTournamentEvent() is { } current)
            model.SaveAnimationPlayedEventId(tournament.GetBonusAnimationPlayerPrefKey(baseKey), current.EventId);
    }
}
