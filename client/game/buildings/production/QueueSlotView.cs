using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Windows;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>One place in a production queue: locked, free, or holding an order that can be cancelled.</summary>
public sealed class QueueSlotView : Component
{
    /// <summary>
    /// Orders that end this soon cannot be cancelled or finished for diamonds, because the request might arrive too late.
    /// </summary>
    public const int LastSeconds = 10;

    [Wired] private readonly Image portrait = null!;
    [Wired] private readonly Node disconnectedImage = null!, lockImage = null!;
    [Wired] private readonly SimpleButtonComponent cancelProductionButton = null!;
    [Wired] private readonly Text amount = null!;

    [Inject] private readonly IBoostDataProvider boosts = null!;
    [Inject] private readonly IProductionQueueDataProvider queues = null!;
    [Inject] private readonly IQueuePickupBonusDataProvider pickupBonus = null!;
    [Inject] private readonly ISettings settings = null!;

    public void SetEmpty(bool isLocked)
    {
        ShowOrder(false);
        disconnectedImage.SetActive(false);
        lockImage.SetActive(isLocked);
    }

    public void SetSlot(IProductionQueueSlot slot, Sprite? sprite, ICityEntity entity, Action cancelCallback)
    {
        ShowOrder(true);
        Topic.Set(Node, slot);
        disconnectedImage.SetActive(!entity.IsConnected);
        lockImage.SetActive(false);
        portrait.Sprite = sprite;
        cancelProductionButton.SetButtonActive(slot.InitialRemainingTime > LastSeconds);
        cancelProductionButton.OverwriteOnClickListener(cancelCallback);
        ShowAmount(slot, entity);
    }

    public void DisableCancel() => cancelProductionButton.DeactivateButton();

    private void ShowOrder(bool shown)
    {
        portrait.Node.SetActive(shown);
        amount.Node.SetActive(shown);
        cancelProductionButton.Node.SetActive(shown);
    }

    private void ShowAmount(IProductionQueueSlot slot, ICityEntity entity)
    {
        var total =
            Math.Max(slot.Amount, pickupBonus.CalculateResultingPickup(entity.CityEntityConfig.BaseEntityName, slot.Amount));
        if (queues.GetQueueSlotProduct(slot)?.RevenueResource is { } revenue
            && boosts.GetProductionBoostAmountForEntity(revenue.Value, revenue.Type, entity.Id, out var isBoosted) is var boost
            && isBoosted)
            total += boost;
        amount.Text = total.AsFormattedAmount();
        amount.Color = settings.GetValueColor(isRaised: total > slot.Amount);
    }
}
