/*
 * Slides in a banner for the active group if its sale has time left. UpdateDataSet stores the
 * groups and hides the banner, and has to come first, since an index without a group is recorded
 * as an error. OnActiveItemChanged then slides a visible banner out before Show fills it for the
 * new group, or calls Show at once if the banner is hidden.
 */
using Tessary.Client.Game.Events.SeasonPass;

namespace Tessary.Client.Game.Shop.Window;

/// <summary>The banner with the name and the remaining time of a sale.</summary>
public sealed class CashShopBannerView : Component
{
    private const float ANIMATION_DURATION = 0.2f, HIDDEN = -1.2f;

    [Wired] private readonly Node background = null!, upperHeadline = null!;
    [Wired] private readonly Node bundleImage = null!, packageImage = null!, seasonPassImage = null!;
    [Wired] private readonly Text headline = null!, timerText = null!;

    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;

    private readonly CountDownTimer timer = new();
    private IReadOnlyList<ICashShopGroup> groups = [];
    private int current;

    /// <summary>
    /// A background 500 wide is parked at -600, somewhat further than its own width.
    /// </summary>
    private float HiddenX => background.Size.X * HIDDEN;

    public void UpdateDataSet(IReadOnlyList<ICashShopGroup> groups)
    {
        this.groups = groups;
        Hide();
    }

    public void OnActiveItemChanged(int index)
    {
        // Show may run only after the slide out, so it takes the index from this field.
        current = index;
        if (groups.ElementAtOrDefault(index) is null)
        {
            ErrorTracking.RecordException(
                "CashShopBannerCashShopGroupIsNull",
                "Banner was not able to process the current index - associated group was null");
            return;
        }

        // A slide out that is still under way would call Show on completion, in addition to the
        // one started here.
        background.KillTweens();
        if (background.ActiveSelf)
            background.TweenAnchoredX(HiddenX, ANIMATION_DURATION).For(background).OnComplete(Show);
        else
            Show();
    }

    protected override void OnWake() => Hide();

    protected override void OnDestroy()
    {
        timer.Stop();
        background.KillTweens();
    }

    private void Hide()
    {
        timer.Stop();
        background.KillTweens();
        background.SetActive(false);
        background.AnchoredPosition = background.AnchoredPosition with { X = HiddenX };
    }

    private void Show()
    {
        // Stops the countdown of the last group and puts the banner back at its hidden position,
        // where the slide in starts.
        Hide();
        // A group with 0 or fewer seconds left gets no banner, so it stays hidden after the reset
        // above.
        if (groups[current] is not { } group || group.GetAnyRemainingTimeForCountdown() is not (> 0 and var seconds))
            return;
        background.SetActive(true);
        background.TweenAnchoredX(0, ANIMATION_DURATION).WithEase(Ease.OutSine).For(background);

        // A season pass sale overrides the group's type: it has its own picture and shows neither
        // the upper headline nor the timer.
        var isSeasonPass = seasonPass.IsCurrentSale(group.OfferId);
        seasonPassImage.SetActive(isSeasonPass);
        bundleImage.SetActive(!isSeasonPass && group.Type == CashShopGroupType.NORMAL);
        packageImage.SetActive(!isSeasonPass && group.Type == CashShopGroupType.PACKAGES);
        upperHeadline.SetActive(!isSeasonPass);
        timerText.Node.SetActive(!isSeasonPass);
        headline.Text = group.SaleName.Length > 0 ? group.SaleName : group.TabTitle;
        timer.Start(seconds, left => timerText.Text = TimeFormatting.GetRunningTimeDisplay(left), () => timerText.Text = "");
    }
}
