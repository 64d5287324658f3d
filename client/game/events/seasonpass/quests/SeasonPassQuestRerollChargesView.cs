/*
 * Displays the number of reroll charges that its owner passes to UpdateCharges, and sets the
 * translated tooltip text once, when the object starts.
 */
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Game.Events.SeasonPass.Quests;

public sealed class SeasonPassQuestRerollChargesView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly TextTooltip tooltip = null!;
    [Wired] private readonly Text amountText = null!;

    public void UpdateCharges(int amount) => amountText.Text = $"{amount}";

    protected override void OnStart() => tooltip.SetParam(this._("SEASON_PASS|Refreshes a weekly quest. Resets every week."));
}
