/*
 * Fills one item card from the data its list adapter passes in. The same card can be filled again
 * for another item or a changed selection, so SetupData sets or resets the visual state and click
 * actions on each call. An offer to watch a video ad shares the card but gets its own button,
 * style and text.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Shop.Videos;

namespace Tessary.Client.Game.Inventory.InstantItems;

/// <summary>The card of an item. A click selects the card and shows a button to use the item.</summary>
public sealed class InstantItemView : Component
{
    [Wired] private readonly Text amountText = null!, durationText = null!;
    [Wired] private readonly Image itemImage = null!, rarityBackground = null!;
    [Wired] private readonly Button mainButton = null!;
    [Wired] private readonly Node selectedFrame = null!, sparklingAnimation = null!, amountBadge = null!;
    [Wired] private readonly ButtonComponent useItemButton = null!;
    [Wired] private readonly DesaturateShaderGroup greying = null!;
    [Wired] private readonly VideoAdButton videoAd = null!;

    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly IItemSpriteResolver sprites = null!;

    /// <summary>
    /// The caller owns the selection and the blocked state; the card only displays them, so a
    /// change shows up after the next call.
    /// </summary>
    public void SetupData(IInstantItem item, Action clickAction, Action useAction, bool isItemSelected, bool isButtonBlocked)
    {
        if (BuildDefines.IsNewUIAutomationActive && item is IKnowledgePointItem { KnowledgePoints: var points })
            Node.Name = $"InstantCardAwKp_{points}";

        // The offer to watch a video ad cannot be selected while the player has no ads left to watch.
        var offer = item as VideoAdUnitHealingItem;
        // For an ordinary item the offer is null, which passes this pattern, so its selection is
        // left as it was.
        isItemSelected &= offer is not { IsUsable: false };
        sparklingAnimation.SetActive(isItemSelected);
        selectedFrame.SetActive(isItemSelected);
        useItemButton.Node.SetActive(isItemSelected);
        amountText.Text = item.Amount.AsTimesAmount();
        durationText.Text = item.FormattedBenefit();
        itemImage.Sprite = sprites.GetInstantItemIcon(item);
        rarityBackground.Sprite = settings.GetRarityDefinition(item.Rarity)?.Banner;
        // Without this, a refilled card would also run the click actions of the items it showed
        // before.
        mainButton.RemoveAllListeners();
        mainButton.Clicked += clickAction;
        useItemButton.OverwriteOnClickListener(useAction);
        useItemButton.SetButtonActive(!isButtonBlocked);
        greying.Desaturate(offer is { IsUsable: false });
        amountBadge.SetActive(offer is null);
        // Detaches the ad handling a previous offer may have left on the button. It is attached
        // again at the end, for offers only.
        videoAd.AssignButtonComponent(null);
        useItemButton.SetIcon(null);
        useItemButton.SetStyle(offer is null ? ButtonStyleType.Green : ButtonStyleType.Purple);
        // The offer is tested first, so it reads as an ad even if it also counts as a healing
        // item.
        useItemButton.SetText(
            offer is not null ? this._("VIDEO_ADS|Watch Ad") : item is IUnitHealingItem ? this._("Cast Spell") : this._("Use"));
        if (offer is null)
            return;
        // Overrides the visibility set above: a used-up offer can never be selected, yet its
        // button must still show. A usable offer shows it only when selected.
        useItemButton.Node.SetActive(isItemSelected || !offer.IsUsable);
        videoAd.AssignButtonComponent(useItemButton);
    }
}
