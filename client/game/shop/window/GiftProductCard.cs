using Tessary.Client.Game.Rewards.Gifts;

namespace Tessary.Client.Game.Shop.Window;

/// <summary>The free gift of the day, or the time until the next gift.</summary>
public sealed class GiftProductCard : AbstractProductCard
{
    [Wired] private readonly Node openState = null!, closedState = null!;
    [Wired] private readonly Text timerText = null!;

    [Inject] private readonly IGiftModelDataProvider gift = null!;
    [Inject] private readonly OpenGiftCommand openGift = null!;

    private readonly CountDownTimer countdown = new();

    public override void UpdateButtonState(bool active) => UpdateUI();

    protected override void UpdateProductInformation(ICashShopBrixProduct product)
    {
    }

    protected override void OnClick() => openGift.Execute();

    protected override void OnDestroy()
    {
        countdown.Stop();
        base.OnDestroy();
    }

    [Inject]
    private void Listen(GiftDataUpdatedSignal updated) => Subscribe(updated, UpdateUI);

    private void UpdateUI()
    {
        if (!gift.HasGiftBeenSet())
            return;
        var isCollected = gift.IsGiftCollected();
        openState.SetActive(isCollected);
        closedState.SetActive(!isCollected);
        countdown.Stop();
        if (isCollected)
            countdown.Start(
                gift.GetRemainingTime(), seconds => timerText.Text = TimeFormatting.GetRunningTimeDisplay((int)seconds));
    }
}
