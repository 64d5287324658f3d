/*
 * Shows one reward as icon and amount; hiding it switches off the whole node, so the entry can be
 * reused.
 */
namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class ProvinceOverviewCellReward : Component
{
    [Wired] private readonly Image icon = null!;
    [Wired] private readonly Text amount = null!;

    public void SetVisibility(bool isVisible) => Node.SetActive(isVisible);

    public void SetIcon(Sprite? sprite) => icon.Sprite = sprite;

    public void SetText(string text) => amount.Text = text;
}
