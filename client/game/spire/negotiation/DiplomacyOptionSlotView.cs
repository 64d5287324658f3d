/*
 * Shows one good with its amount as a clickable option, dimmed and unclickable when inactive.
 */
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Spire.Negotiation;

public sealed class DiplomacyOptionSlotView : Component
{
    [Wired] private readonly Image icon = null!;
    [Wired] private readonly Text amountText = null!;
    [Wired] private readonly CanvasGroup canvasGroup = null!;
    [Wired] private readonly Button button = null!;
    [Wired] private readonly float inactiveOpacity = 0.4f;

    public void Setup(IResourceInfo resourceInfo, Action clickAction, bool isActive)
    {
        icon.Sprite = resourceInfo.Sprite;
        amountText.Text = resourceInfo.InfoText;
        canvasGroup.Alpha = isActive ? 1 : inactiveOpacity;
        button.Interactable = isActive;
        // Assigned rather than added, so setting up the slot again replaces the old action and a
        // click does not run both.
        button.OnClick = clickAction;
    }
}
