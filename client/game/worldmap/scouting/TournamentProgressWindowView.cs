using Tessary.Client.Game.Inventory.InstantItems;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.WorldMap.Scouting;

/// <summary>Shows the time until a tournament province opens again.</summary>
public sealed class TournamentProgressWindowView : TimeProgressWindow<ITournamentProvince>
{
    [Inject] private readonly ITournamentDataProvider tournament = null!;
    [Inject] private readonly OpenTimeReductionWindowForTournamentCommand openTimeReduction = null!;
    [Inject] private readonly RequestTournamentInstantUpgradeCommand instantUpgrade = null!;

    private ITournamentProvince? tournamentProvince;

    protected override int TotalTime => tournament.GetTotalTournamentProvinceUpgradeTime();

    protected override RemainingTime? RemainingTime => tournamentProvince?.RemainingTime;

    protected override void UpdateUIWithData(ITournamentProvince data)
    {
        tournamentProvince = data;
        UpdateWindow();
    }

    protected override void FinishNow()
    {
        if (tournamentProvince is not null)
            instantUpgrade.Execute(tournamentProvince);
    }

    protected override void OpenTimeReduction() => openTimeReduction.Execute(tournamentProvince!);

    [Inject]
    private void Initialize(WorldMapModelUpdateProvinceSignal provinceUpdated, TournamentEventEndedSignal tournamentEnded)
    {
        Subscribe(provinceUpdated, province =>
        {
            if (province is ITournamentProvince updated && updated.CellPosition == tournamentProvince?.CellPosition)
                UpdateUIWithData(updated);
        });
        Subscribe(tournamentEnded, Close);
    }
}
