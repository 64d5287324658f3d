using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>Takes in what the server says of the tournament.</summary>
public interface ITournamentManipulator
{
    bool DidShowTournamentEndDialog { set; }

    void UpdateTournamentPoints(int totalPoints);

    void UpdateTournamentOverview(TournamentOverviewVO vo);

    void UpdateTournamentProvincesOverview(ProvincesOverviewVO vo);

    void SetTotalTournamentProvinceUpgradeTime(int seconds);

    /// <summary>Remembers it for the present tournament.</summary>
    void SaveChestTransitionAnimationPlayed();

    /// <inheritdoc cref="SaveChestTransitionAnimationPlayed"/>
    void SaveBonusChestPopupShown();

    void UpdateTournamentArchivePoints(SeasonalEventPointsArchiveVO? vo);
}
