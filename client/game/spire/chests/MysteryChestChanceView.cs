/*
 * Passes the chance, the warning and the tooltip text straight to the wired widgets. It derives
 * nothing from one for another, so the caller must keep the three consistent.
 */
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Game.Spire.Chests;

public sealed class MysteryChestChanceView : Component
{
    [Wired] private readonly Text chanceText = null!;
    [Wired] private readonly Node warningSign = null!;
    [Wired] private readonly TextTooltip infoTooltip = null!;

    public void SetSpawnChance(int percent) => chanceText.Text = percent.AsPercentageAmount();

    public void SetWarningSignActive(bool active) => warningSign.SetActive(active);

    public void SetInfoText(string text) => infoTooltip.SetParam(text);
}
