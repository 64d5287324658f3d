/*
 * Describes a scouting timer to the time-reduction window, taking the running state from the
 * scouting model and the total from the scout given at opening.
 */
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.WorldMap.Scouting;

namespace Tessary.Client.Game.Inventory.InstantItems;

public sealed class ScoutingTimeReductionParameter(IScoutData scout) : TimeReductionWindowParameter
{
    [Inject] private readonly UseTimeReductionItemForScoutingCommand useItem = null!;
    [Inject] private readonly IWorldMapScoutingModelGetters scouting = null!;

    private IScoutData Scout => scouting.ScoutData ?? scout;

    public override string GetText() => this._("Scouting...");

    public override int GetTotalTime() => scout.TotalTime;

    /// <summary>
    /// Unlike Scout, this has no fallback: missing scout data means 0 seconds left.
    /// </summary>
    public override int GetRemainingTime() => scouting.ScoutData?.RemainingTime.GetRemainingWholeSeconds() ?? 0;

    /// <summary>
    /// The controller marks the record outdated when an item is used and clears the mark if the
    /// request fails.
    /// </summary>
    public override bool ShouldActivateButton() => !Scout.IsOutdated;

    public override void UseTimeReductionItem(ITimeReductionItem item) => useItem.Execute(Scout, item);
}
