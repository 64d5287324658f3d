/*
 * Displays the values that its owner pushes in through the setters and holds no reward data
 * itself. The amount text and the rarity image are optional, so layouts without them work too.
 */
using Tessary.Client.Engine.Ui.Texts;

namespace Tessary.Client.Game.Events.Exclusives;

/// <summary>Shows today's exclusive reward, and how long players can still win it.</summary>
public sealed class DailyExclusiveView : Component
{
    [Wired] private readonly CountDownText countdownTimer = null!;
    [Wired] private readonly Image image = null!;
    [Wired] private readonly Text? rewardAmountText;
    [Wired] private readonly Image? rarityImage;

    public void SetTime(int seconds, Action? finishedCallback = null) =>
        countdownTimer.StartTimer(seconds, countdownTimerFinished: finishedCallback);

    public void SetRewardAmount(int amount)
    {
        // An amount of 0 or less hides the text instead of showing "0".
        rewardAmountText?.Node.SetActive(amount > 0);
        rewardAmountText?.Text = $"{amount}";
    }

    public void SetRarity(Sprite? banner)
    {
        rarityImage?.Sprite = banner;
        // Without a banner the image is switched off, so that no empty picture is drawn.
        rarityImage?.Enabled = banner is not null;
    }

    public void SetImage(Sprite sprite) => image.Sprite = sprite;

    /// <summary>
    /// Hides the amount until SetRewardAmount provides one.
    /// </summary>
    protected override void OnWake() => rewardAmountText?.Node.SetActive(false);
}
