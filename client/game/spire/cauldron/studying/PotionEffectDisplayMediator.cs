/*
 * Shows the name, level, boost and duration of one potion effect and lets the player invest witch
 * points in it. DisplayEffect stores the effect and fills the rows, while the bar and the button
 * wait until IsInvestingReady. A click on the button deducts the points locally and starts two
 * routines: InvestWitchPoints sends them after a delay, and AnimateInvestment moves the bar. The
 * flags and the counter behind IsInvestingReady connect these paths, and a DisplayEffect call
 * after both have ended brings the bar and the button up to date.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Engine.Ui.Tooltips.Info;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron.Studying;

/// <summary>Shows the chosen potion effect, with a button that invests witch points in it.</summary>
public sealed class PotionEffectDisplayMediator : Component
{
    /// <summary>
    /// The animation ends after 0.7 seconds, before the investment is sent at 0.8, so the bar keeps
    /// its animated value at that point. Its movement takes 0.4 seconds, which leaves it still for
    /// the other 0.3.
    /// </summary>
    private const float INVEST_DELAY = 0.8f, BarDuration = 0.4f, ANIMATION_DURATION = 0.7f;

    [Wired] private readonly Text title = null!, effectType = null!;
    [Wired] private readonly PotionEffectLevelRow effectLevelRow = null!;
    [Wired] private readonly PotionEffectUpdateRow boostUpdateRow = null!, durationUpdateRow = null!;
    [Wired] private readonly Node upgradePanel = null!, teasedInfoText = null!;
    [Wired] private readonly ProgressBar progressBar = null!;
    [Wired] private readonly ButtonComponent upgradeButton = null!;
    [Wired] private readonly TextTooltip boostTooltip = null!, durationTooltip = null!;
    [Wired] private readonly DescriptionTooltip effectDescriptionTooltip = null!;

    [Inject] private readonly ICauldronDataProvider cauldron = null!;
    [Inject] private readonly ICauldronSpriteResolver sprites = null!;
    [Inject] private readonly InvestWitchPointsInPotionEffectCommand invest = null!;
    [Inject] private readonly ICoroutineService coroutines = null!;
    [Inject] private readonly IResourceModelFaker resources = null!;

    private IPotionEffect? currentlyDisplayedPotionEffect;
    private bool isAnimating, isWaitingForBackendResponse;
    /// <summary>
    /// A count rather than a flag, so that IsWaitingForInvestDelay holds until the last waiting
    /// investment has been sent.
    /// </summary>
    private int numberOfWaitingInvestments;

    /// <summary>
    /// Raised before the amount is worked out and deducted, so handlers can still send earlier
    /// changes.
    /// </summary>
    public event Action? OnBeforeUpgradeEffect;

    /// <summary>False during an investment. Until it ends, new data does not change the progress bar and the button.</summary>
    public bool IsInvestingReady => !isAnimating && !isWaitingForBackendResponse && !IsWaitingForInvestDelay;

    public bool IsWaitingForInvestDelay => numberOfWaitingInvestments > 0;

    /// <param name="effect">Null if the player has no potion effect to show yet.</param>
    public void DisplayEffect(IPotionEffect? effect)
    {
        // A call counts as the backend's answer, whatever caused it. The delay and the animation
        // can still keep IsInvestingReady false.
        isWaitingForBackendResponse = false;
        currentlyDisplayedPotionEffect = effect;
        Node.SetActive(effect is not null);
        if (effect is null)
            return;
        title.Text = effect.Name;
        effectType.Text = effect.TechnicalName;
        UpdateUpgradeRows(effect);
        effectDescriptionTooltip.Node.SetActive(effect.State != PotionEffectState.Teased);
        effectDescriptionTooltip.SetParam(new DescriptionTooltipParameter(effect.Name, effect.Description));
        if (IsInvestingReady)
            UpdateUpgradePanel(effect);
    }

    public void UpdateUpgradeButton()
    {
        if (!IsInvestingReady || currentlyDisplayedPotionEffect is not { } effect)
            return;
        var amount = GetInvestment(effect);
        upgradeButton.SetText(amount.AsFormattedCostAmount());
        // An amount of 0 leaves the button inactive, as does an effect that is teased or maxed
        // out.
        upgradeButton.SetButtonActive(amount >= 1 && effect.State == PotionEffectState.Unlocked);
    }

    protected override void OnWake()
    {
        upgradeButton.OverwriteOnClickListener(OnClickUpgradeButton);
        boostTooltip.SetParam(this._("CAULDRON|Maximum possible strength of this Potion Effect"));
        durationTooltip.SetParam(this._("CAULDRON|Maximum possible duration of this Potion Effect"));
    }

    private void UpdateUpgradeRows(IPotionEffect effect)
    {
        // For other states the rows get null as the next value and show the current one alone.
        var isUnlocked = effect.State == PotionEffectState.Unlocked;
        effectLevelRow.ShowLevel(effect.Level, isUnlocked);
        boostUpdateRow.SetData(
            sprites.GetPotionEffectIcon(effect.IconId), ((float)effect.Boost).AsFormattedPercentageWithOneDecimal(),
            isUnlocked ? ((float)effect.NextBoost).AsFormattedPercentageWithOneDecimal() : null);
        durationUpdateRow.SetData(
            TimeFormatting.GetStaticTimeDisplay(effect.Duration),
            isUnlocked ? TimeFormatting.GetStaticTimeDisplay(effect.NextDuration) : null);
    }

    private void UpdateUpgradePanel(IPotionEffect effect)
    {
        var isTeased = effect.State == PotionEffectState.Teased;
        upgradePanel.SetActive(!isTeased);
        teasedInfoText.SetActive(isTeased);
        if (isTeased)
            return;
        var isMaxedOut = effect.State == PotionEffectState.MaxedOut;
        progressBar.SetCompletedText(isMaxedOut ? this._("MOBILE_24|Maximum reached") : "");
        // Checked again because AnimateInvestment comes here while its investment may still be
        // waiting. The old data would then move the bar back.
        if (IsInvestingReady)
        {
            // A maxed-out effect gets a full bar, 1 out of 1.
            progressBar.MaxValue = isMaxedOut ? 1 : effect.TotalWitchPointsNeededForUpgrade;
            progressBar.Value = isMaxedOut ? 1 : effect.WitchPointsInvested;
        }

        UpdateUpgradeButton();
    }

    /// <summary>
    /// Limited by what the player has and what the effect lacks: 120 points with 300 missing give
    /// 120, and 500 with 300 missing give 300.
    /// </summary>
    private int GetInvestment(IPotionEffect effect) =>
        Math.Min(cauldron.GetWitchPointsResourceInfo().Amount, effect.WitchPointsMissingForUpgrade);

    private void OnClickUpgradeButton()
    {
        OnBeforeUpgradeEffect?.Invoke();
        if (currentlyDisplayedPotionEffect is not { } effect)
            return;
        var amount = GetInvestment(effect);
        isWaitingForBackendResponse = true;
        numberOfWaitingInvestments++;
        resources.DeductResource(ResourceType.WITCH_POINTS, amount);

        // Runs outside this component, because the points are already deducted and must be sent even if the window closes.
        coroutines.StartCoroutine(InvestWitchPoints(effect, amount));
        // With 50 points already invested and an amount of 120, the bar moves to 170.
        StartRoutine(AnimateInvestment(amount + effect.WitchPointsInvested));
    }

    private IEnumerator InvestWitchPoints(IPotionEffect effect, int amount)
    {
        yield return new WaitForSeconds(INVEST_DELAY);
        invest.Execute(effect, amount);
        // The controls can stay blocked after this, through isWaitingForBackendResponse.
        numberOfWaitingInvestments--;
    }

    private IEnumerator AnimateInvestment(int targetAmount)
    {
        isAnimating = true;
        progressBar.TweenValue(targetAmount, BarDuration);
        upgradeButton.DeactivateButton();
        yield return new WaitForSeconds(ANIMATION_DURATION);
        isAnimating = false;
        // Read again, because the player may have chosen another effect during the animation.
        if (currentlyDisplayedPotionEffect is { } effect)
            UpdateUpgradePanel(effect);
    }
}
