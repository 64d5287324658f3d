/*
 * Writes tournament values that ITournamentModelGetter and ITournamentDataProvider offer for
 * reading.
 */
namespace Tessary.Client.Game.SeasonPass.Tournaments;

[Unbuilt]
public interface ITournamentManipulator
{
    bool DidShowTournamentEndDialog { set; }

    void SetTotalTournamentProvinceUpgradeTime(int seconds);
}
