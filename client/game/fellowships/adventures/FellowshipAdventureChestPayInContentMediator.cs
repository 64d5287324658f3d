using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Pickers;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Fellowships.Adventures;

/// <summary>Lets the player pay resources into a chest. Some missing resources can be bought with diamonds.</summary>
public sealed class FellowshipAdventureChestPayInContentMediator : AbstractContent<string>
{
    [Wired] private readonly Text popupText = null!, bubbleText = null!, premiumCostText = null!;
    [Wired] private readonly ProgressBar progressBar = null!;
    [Wired] private readonly Image resourceImage = null!;
    [Wired] private readonly IntegerNumberInputView amountInput = null!;
    [Wired] private readonly ButtonComponent confirmButton = null!, premiumButton = null!;
    [Wired] private readonly Node premiumCost = null!;
    [Wired] private readonly int valueIncrement = 1000, adventureItemRelicIncrement = 1;

    [Inject] private readonly IChestsDataProvider chests = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly IPremiumHandler premium = null!;
    [Inject] private readonly PayIntoPayInChestCommand pay = null!;
    [Inject] private readonly PayPremiumIntoPayInChestCommand payWithPremium = null!;

    private ChestPayInProgress? progress;
    private ResourceType resource = null!;

    private int PlayerAmount => resources.GetCurrentResource(resource).Value;

    private int PremiumToPay => progress!.CostConfig.PremiumCostPerOne * (amountInput.CurrentValue - PlayerAmount);

    protected override void SetupUI()
    {
        amountInput.ValueChanged += _ => ShowAmount();
        confirmButton.OverwriteOnClickListener(() =>
        {
            StopFollowingChanges();
            pay.Execute(progress!.Id, new Resource(resource, amountInput.CurrentValue));
            Close();
        });
        premiumButton.OverwriteOnClickListener(() =>
        {
            var agreed = (PremiumToPay, amountInput.CurrentValue);
            premium.Spend(agreed.PremiumToPay, () => PayWithPremium(agreed), onEnterShopCall: Close);
        });
    }

    protected override void UpdateUIWithData(string data)
    {
        progress = chests.GetChestPayInProgress(data);
        if (progress?.CostConfig.Costs.FirstOrDefault() is not { } cost)
        {
            ErrorTracking.RecordException("PayInOpenedWithInvalidChest", $"Pay in was opened with payin: {data}");
            Close();
            return;
        }

        resource = cost.Type;
        var missing = progress.MaxValue - progress.CurrentValue;
        var payable = Math.Min(PlayerAmount, missing);
        popupText.Text = this._(
            "PAY_IN|You still have to pay: %dx %s", missing, resources.GetResourceNameForResourceType(resource));
        resourceImage.Sprite = sprites.GetSpriteForResource(resource);
        progressBar.MaxValue = progress.MaxValue;
        amountInput.IncrementValue = IsRare() ? adventureItemRelicIncrement : valueIncrement;
        amountInput.MaximumValue = progress.CostConfig.PremiumCostPerOne > 0 ? missing : payable;
        amountInput.OverrideMaxButtonAmount = payable;
        premiumCostText.Text = $"{this._("MPE|Costs for 1:")} {progress.CostConfig.PremiumCostPerOne.AsFormattedPremiumAmount()}";
        ShowAmount();
    }

    private bool IsRare() => resources.IsResourceInResourceSet(resource, ResourceSetId.RELICS)
        || resources.IsResourceInResourceSet(resource, ResourceSetId.ADVENTURER_ITEMS);

    private void ShowAmount()
    {
        if (progress is null)
            return;
        var amount = amountInput.CurrentValue;
        bubbleText.Text = Math.Max(0, PlayerAmount - amount).AsFormattedAmount();
        progressBar.Value = progress.CurrentValue + amount;
        var needsPremium = amount > PlayerAmount && progress.CostConfig.PremiumCostPerOne > 0;
        confirmButton.Node.SetActive(!needsPremium);
        confirmButton.SetButtonActive(amount > 0);
        premiumButton.Node.SetActive(needsPremium);
        premiumCost.SetActive(needsPremium);
        if (needsPremium)
            premiumButton.SetText(PremiumToPay.AsFormattedPremiumAmount());
    }

    // Another member may have paid while this player was confirming the price. If the price has changed, nothing is paid.
    private void PayWithPremium((int Premium, int Amount) agreed)
    {
        if (agreed != (PremiumToPay, amountInput.CurrentValue))
        {
            UpdateUIWithData(progress!.Id);
            return;
        }

        StopFollowingChanges();
        payWithPremium.Execute(progress!.Id, new Resource(resource, amountInput.CurrentValue), PremiumToPay);
        Close();
    }

    // The popup still shows the paid amount while it closes. If it followed the payment, it would ask for diamonds, because the
    // player does not have that amount any more.
    private void StopFollowingChanges() => UnsubscribeAllSignals();

    [Inject]
    private void Listen(
        ChestPayInProgressUpdatedSignal updated, ResourcesUpdateSignal stockChanged, SeasonalEventFinishedSignal finished)
    {
        Subscribe(updated, Refresh);
        Subscribe(stockChanged, _ => Refresh());
        this.CloseWithEvent(finished, SeasonalEventType.FELLOWSHIP_ADVENTURE);
    }

    private void Refresh()
    {
        if (progress is not null)
            UpdateUIWithData(progress.Id);
    }
}
