/*
 * Fills the tournament version of the encounter popup with the province's number, its level as
 * stars and the rewards of the tournament province model. It closes when the tournament event
 * ends.
 */
using System.Globalization;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.WorldMap.Encounters;

public sealed class TournamentEncounterContentMediator : EncounterPopupContentMediator
{
    [Wired] private readonly Text levelText = null!;
    [Wired] private readonly Node[] stars = [];

    [Inject] private readonly ITournamentProvinceModelDataProvider tournamentProvince = null!;

    protected override void UpdateUIWithData(IEncounter data)
    {
        base.UpdateUIWithData(data);
        // If the cell holds no tournament province, the content set by the base class remains and
        // the number and stars stay untouched.
        if (WorldMap.GetProvinceAt(data.CellPosition) is not ITournamentProvince province)
            return;
        levelText.Text = province.Number.ToString(CultureInfo.CurrentCulture);
        // Level 2 lights the stars at index 0 and 1 and switches off the rest.
        foreach (var (index, star) in stars.Index())
            star.SetActive(index < province.Level);
    }

    protected override IReadOnlyList<IReward> RewardsOf(IEncounter data) => tournamentProvince.Rewards;

    [Inject]
    private void Initialize(TournamentEventEndedSignal tournamentEnded) => Subscribe(tournamentEnded, Close);
}
