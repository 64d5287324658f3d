/*
 * Describes the spire gate's waiting time to the time-reduction window. Both times come from the
 * spire's data provider, so no gate has to be passed in. Using an item locks the button until the
 * next spire update.
 */
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Spire;

namespace Tessary.Client.Game.Inventory.InstantItems;

/// <summary>Lets the player shorten the waiting time at a gate of the spire.</summary>
public sealed class SpireGateTimeReductionParameter : TimeReductionWindowParameter
{
    [Inject] private readonly ISpireDataProvider spire = null!;
    [Inject] private readonly UseTimeReductionItemForSpireGateCommand useItem = null!;

    private bool isInteractionEnabled = true;

    public override string GetText() => this._("SPIRE|Spire Gate");

    public override int GetTotalTime() => spire.GetTotalGateTime();

    public override int GetRemainingTime() => spire.GetGateRemainingTime().GetRemainingWholeSeconds();

    public override bool ShouldActivateButton() => isInteractionEnabled && !spire.GetGateRemainingTime().IsOver();

    public override void UseTimeReductionItem(ITimeReductionItem item)
    {
        // Locked first, so an update raised by the command is not overwritten.
        isInteractionEnabled = false;
        // The remaining time goes along so that the controller can tell whether this item opens
        // the gate.
        useItem.Execute(item, GetRemainingTime());
    }

    [Inject]
    private void Initialize(SpireDataUpdatedSignal dataUpdated) => Subscribe(dataUpdated, () => isInteractionEnabled = true);
}
