/*
 * Describes a tournament province's timer to the time-reduction window. The remaining time comes
 * from the province's latest record and the total from the tournament data. TimeReductionMediator
 * recognizes this type and closes the window when the event ends.
 */
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.Inventory.InstantItems;

public sealed class TournamentTimeReductionParameter(ITournamentProvince province) : TimeReductionWindowParameter
{
    [Inject] private readonly UseTimeReductionItemForTournamentCommand useItem = null!;
    [Inject] private readonly ITournamentDataProvider tournament = null!;
    [Inject] private readonly IWorldMapDataProvider worldMap = null!;

    // Looks the province up each time, because each update from the server replaces the province's record.
    private ITournamentProvince Current => worldMap.GetProvinceAt(province.CellPosition) as ITournamentProvince ?? province;

    public override string GetText() => this._("Tournament");

    public override int GetTotalTime() => tournament.GetTotalTournamentProvinceUpgradeTime();

    /// <summary>
    /// A province without a remaining time counts as finished, with 0 seconds left.
    /// </summary>
    public override int GetRemainingTime() => Current.RemainingTime?.GetRemainingWholeSeconds() ?? 0;

    public override bool ShouldActivateButton() => true;

    /// <summary>
    /// Passes the latest record, whose cell position becomes the request's target and whose
    /// remaining time decides the request settings.
    /// </summary>
    public override void UseTimeReductionItem(ITimeReductionItem item) => useItem.Execute(Current, item);
}
