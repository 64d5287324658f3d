/*
 * Presents a won grand prize with its picture, amount and name, and starts its reveal animation.
 * Closing it normally fires a signal first, so that the event can continue. If the event finishes
 * while the dialog is open, it closes without that signal.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Events.Theater;

public sealed class CurrencyEventGrandPrizeRewardContent : AbstractContent<OpenCurrencyEventGrandPrizeRewardParam>
{
    /// <summary>
    /// Appears only in the numbered header, for example "Grand Prize 2 of 3 unlocked:". It does not
    /// limit anything.
    /// </summary>
    private const int GRAND_PRIZES_AMOUNT = 3;

    [Wired] private readonly Image grandPrizeImage = null!;
    [Wired] private readonly SequencePlayer prizeAnimation = null!;
    [Wired] private readonly Button collectButton = null!;
    [Wired] private readonly Text headerText = null!;
    [Wired] private readonly RewardTooltip? tooltip;
    [Wired] private readonly Button? tooltipButton;
    [Wired] private readonly Text? amountText, nameText;

    [Inject] private readonly IRewardSpriteResolver rewardSprites = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly ILargeIconRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly PlayButtonSoundCommand playSound = null!;
    [Inject] private readonly TheaterEventGrandPrizeRewardDialogClosedSignal.Trigger closed = null!;

    /// <summary>
    /// Set by both ways of closing. It keeps the closed signal from firing twice, or at all after
    /// the event has finished.
    /// </summary>
    private bool isClosed;

    public override void Close()
    {
        if (isClosed)
            return;
        // Set before the signal fires, so a listener that calls Close in response returns at once.
        isClosed = true;
        closed.Fire();
        base.Close();
    }

    protected override void UpdateUIWithData(OpenCurrencyEventGrandPrizeRewardParam data)
    {
        var info = rewardInfos.ConvertToRewardInfo(data.GrandPrizeReward);
        // The icon of the reward info comes first, and the general sprite for the reward is the
        // fallback. If neither exists, the image keeps its sprite.
        if ((info?.GetIcon() ?? rewardSprites.GetSpriteForReward(data.GrandPrizeReward)) is { } sprite)
            grandPrizeImage.Sprite = sprite;
        amountText?.Text = info is null ? "" : info.GetAmount().AsFormattedAmount();
        nameText?.Text = info?.GetLowerText() ?? "";
        collectButton.RemoveAllListeners();
        collectButton.Clicked += Close;
        // Only the DEFAULT event type numbers its prizes. Other types, and the case of no active
        // event, get the plain header.
        headerText.Text = currencyEvent.GetActiveEvent()?.CurrencyEventType is CurrencyEventType.DEFAULT
            ? this._("MOBILE_147|Grand Prize %s of %s unlocked:", data.GrandPrizeNumber, GRAND_PRIZES_AMOUNT)
            : this._("MOBILE_156|Grand Prize unlocked");
        // Made transparent now, because the animation starts only after the delay below and the
        // prize would otherwise be visible too early.
        grandPrizeImage.Color = grandPrizeImage.Color with { A = 0 };
        Tween.After(0.1f, prizeAnimation.Play).For(this);
        playSound.Execute(ButtonClickType.BIG_REWARD);
        // The tooltip needs both its component and its button, so a scene with just one of them
        // gets none.
        if (tooltip is null || tooltipButton is null)
            return;
        tooltip.SetReward(data.GrandPrizeReward);
        tooltipButton.Clicked += tooltip.ShowTooltip;
    }

    [Inject]
    private void Listen(CurrencyEventFinishedSignal finished) => Subscribe(finished, () =>
    {
        // Calls `base.Close`, because the `Close` of this class would continue the animations of the event, which is over.
        isClosed = true;
        base.Close();
    });
}
