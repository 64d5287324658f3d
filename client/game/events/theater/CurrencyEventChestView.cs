using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events.Theater;

/// <summary>A chest that the player can buy, with its price and the number of progress points that it gives.</summary>
public class CurrencyEventChestView : Component
{
    [Wired] private readonly Text? eventPaybackAmount, doublePaybackAmount;
    [Wired] private readonly Text eventCurrencyAmount = null!;
    [Wired] private readonly Button buyButton = null!;
    [Wired] private readonly EventChestTooltip eventChestTooltip = null!;
    [Wired] private readonly Image chestImage = null!;
    [Wired] private readonly Node? doublePaybackContainer;

    public ChestConfig? ChestConfig { get; private set; }

    public void SetupChest(ChestConfig chest) => ChestConfig = chest;

    public void SetupChestImage(Sprite? sprite)
    {
        if (sprite is not null)
            chestImage.Sprite = sprite;
    }

    public void SetupTooltip(string chestId) => eventChestTooltip.SetParam(chestId);

    /// <summary>Makes the chest's button clickable, and sets the action for a click. Any earlier action is removed.</summary>
    public void SetButtonAction(Action<ChestConfig, CurrencyEventChestView> buyAction)
    {
        buyButton.RemoveAllListeners();
        buyButton.Interactable = true;
        buyButton.Clicked += () =>
        {
            if (ChestConfig is not null)
                buyAction(ChestConfig, this);
        };
    }

    public void SetDoublePaybackActive(bool isActive) => doublePaybackContainer?.SetActive(isActive);

    public void SetEventPaybackAmount(int amount)
    {
        eventPaybackAmount?.Text = amount.ToString();
        doublePaybackAmount?.Text = amount.AsSignedAmount();
    }

    public void SetEventCurrencyCost(int amount) => eventCurrencyAmount.Text = amount.AsFormattedPremiumAmount();

    public void SetLockState(bool isLocked) => buyButton.Interactable = !isLocked;
}

public sealed class RotatingEventChestView : CurrencyEventChestView
{
    /// <summary>Fired while the chest is turned away from the player. Another chest can take its place now.</summary>
    public event Action<RotatingEventChestView>? ChestRotated;

    public event Action<RotatingEventChestView>? ChestRotationFinished;

    [Callable]
    public void OnChestRotated() => ChestRotated?.Invoke(this);

    [Callable]
    public void OnChestRotationFinished() => ChestRotationFinished?.Invoke(this);
}
