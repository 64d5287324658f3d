/*
 * Runs a purchase button for a pass whose details subclasses supply. UpdateUI takes the first
 * chest option, remembers it and sets price, visibility and visuals; it runs at the start and
 * after each update of the seasonal events. A press spends the premium price of the remembered
 * chest and then opens that chest. The button is inactive from the press on, and a failed or
 * abandoned purchase has to make it active again.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Shop;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Events.RoyalPass;

/// <summary>A button that sells a pass. Players who have the pass don't see the button.</summary>
public abstract class AbstractPremiumPassButtonMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly ButtonComponent button = null!;
    [Wired] private readonly Node? activeChestVisuals, inactiveChestVisuals;

    [Inject] private readonly IPremiumHandler premium = null!;
    [Inject] private readonly OpenChestCommand openChest = null!;
    [Inject] private readonly IPremiumShopModelDataProvider premiumShop = null!;
    [Inject] private readonly IChestsDataProvider chests = null!;

    /// <summary>
    /// The chest that a press buys. UpdateUI sets it, or resets it to null when there are no
    /// options, so price and purchase refer to the same chest.
    /// </summary>
    private ChestConfig? prizeChest;

    [field: Inject]
    protected ICurrencyEventDataProvider CurrencyEvent { get; } = null!;

    protected override void OnStart()
    {
        button.OverwriteOnClickListener(OnPremiumPassButtonPressed);
        UpdateUI();
    }

    protected abstract bool HasPass();

    protected abstract void UpdateTooltip();

    /// <summary>Returns the chests that contain the pass. The button sells the first of these chests.</summary>
    protected abstract IReadOnlyList<ChestConfig>? GetChestOptions();

    protected abstract void TrackErrorWhenChestWasNull();

    protected abstract void TrackErrorWhenDataWasInvalid(IReadOnlyList<ChestConfig>? options);

    protected virtual void UpdateUI()
    {
        var options = GetChestOptions();
        // The pattern fails for null as well as for an empty list, so both hide the button and are
        // passed to the subclass for tracking.
        if (options is not [var first, ..])
        {
            prizeChest = null;
            TrackErrorWhenDataWasInvalid(options);
            button.Node.SetActive(false);
            ShowChest(false);
            return;
        }

        prizeChest = first;
        ShowChest(HasPass());
        // Hides the node of the button, which is separate from SetButtonActive: refreshing the UI
        // doesn't reactivate a button that waits for a purchase.
        button.Node.SetActive(!HasPass());
        button.SetText(chests.GetChestPremiumCost(first).AsFormattedPremiumAmount());
        UpdateTooltip();
    }

    [Inject]
    private void Listen(SeasonalEventsUpdatedSignal updated, DialogClosedSignal closed, ChestNotOpenedSignal notOpened)
    {
        Subscribe(updated, UpdateUI);
        // Only closing the cash shop counts here; other dialogs leave the button as it is.
        Subscribe(closed, dialog =>
        {
            if (dialog.Dialog == premiumShop.GetCashShopDialog())
                button.SetButtonActive(true);
        });
        Subscribe(notOpened, _ => button.SetButtonActive(true));
    }

    private void ShowChest(bool isActive)
    {
        activeChestVisuals?.SetActive(isActive);
        inactiveChestVisuals?.SetActive(!isActive);
    }

    private void OnPremiumPassButtonPressed()
    {
        if (prizeChest is not { } chest)
        {
            TrackErrorWhenChestWasNull();
            return;
        }

        // Deactivated before spending starts, so a second press can't begin another purchase.
        // Three ways lead back: the last callback of Spend, the closing of the cash shop, and the
        // signal that a chest was not opened.
        button.SetButtonActive(false);
        premium.Spend(chests.GetChestPremiumCost(chest), () => openChest.Execute(chest), () => button.SetButtonActive(true));
    }
}
