/*
 * Shows a squad's unit count as a number and a slider, and moves both when units die or are
 * healed. SetupView starts at full strength; AnimateResultBeforeHeal and AnimateResult then lead
 * to the final count, and ReviveUnits handles later healing. They all go through AnimateHealth,
 * which builds one tween and ends in FinishAt, where the death animation or the healing offer
 * follows. The panel polls IsAnimationDone, which depends on both the tween and the death
 * animation. The squad data is shared, so UnitsNum can change from outside while the view still
 * shows an older count.
 */
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.InstantItems;
using Tessary.Client.Game.Shop.Videos;

namespace Tessary.Client.Game.Army.Battles;

public sealed class HealSquadPremiumButton : AbstractArmySlotPremiumButton<BattleResultSlotData>;

public sealed class ReviveSquadInstantItemButton : AbstractArmySlotReviveButton<BattleResultSlotData>;

/// <summary>One squad of a battle. The player's squads can be healed if they lost units.</summary>
public sealed class BattleResultUnitSlotView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Image unitImage = null!;
    [Wired] private readonly Text amountText = null!;
    [Wired] private readonly Slider slider = null!;
    [Wired] private readonly UnitClassMediator unitClass = null!;
    [Wired] private readonly Animator animator = null!;
    [Wired] private readonly ParticleEmitter healEffect = null!;
    [Wired] private readonly HealSquadPremiumButton? healButton;
    [Wired] private readonly ReviveSquadInstantItemButton? reviveButton;
    [Wired] private readonly float sliderAnimationDelay = 0.5f, totalSliderAnimationDuration = 2;

    [Inject] private readonly IUnitSpriteResolver unitSprites = null!;
    [Inject] private readonly IInventoryDataProvider inventory = null!;
    [Inject] private readonly IVideoAdDataProvider videoAds = null!;
    [Inject] private readonly OpenUnitInstantHealingWindowCommand openHealingWindow = null!;
    [Inject] private readonly HealUnitPremiumButtonClickedSignal.Trigger healClicked = null!;

    private BattleResultSlotData data = null!;
    /// <summary>
    /// Null whenever no count is running; IsAnimationDone relies on this, so every end of a tween
    /// must clear it.
    /// </summary>
    private Tween? countTween;
    /// <summary>
    /// The first is true from the Kill trigger until the death animation reports its end. The
    /// second stays true once the final count was shown, and until then the heal buttons are
    /// hidden.
    /// </summary>
    private bool isDying, hasShownLosses;

    public int UnitId => data.UnitId;

    public bool IsAnimationDone => countTween is null && !isDying;

    /// <summary>
    /// The cast cuts off the fraction, so a slider at 0.6 counts as 0 units.
    /// </summary>
    private int DisplayedAmount => (int)slider.Value;

    /// <summary>
    /// Starts with the full squad and not with UnitsNum, so that the losses can be counted down
    /// afterwards.
    /// </summary>
    public void SetupView(BattleResultSlotData squad)
    {
        data = squad;
        unitImage.Sprite = unitSprites.GetSpriteForUnit(squad.UnitConfig);
        unitClass.SetUnitConfig(squad.UnitConfig);
        slider.MaxValue = squad.SquadSize;
        slider.Value = squad.SquadSize;
        ShowAmount(squad.SquadSize);
        UpdateHealButtons();
    }

    /// <summary>
    /// Animates the squad's losses before <see cref="AnimateResult"/> animates the healing. If no units were healed, this method
    /// does nothing, and <see cref="AnimateResult"/> animates the losses.
    /// </summary>
    public void AnimateResultBeforeHeal(float delay)
    {
        // With a squad of 100, 70 alive at the end and 20 of them healed, this counts down to 50,
        // and AnimateResult then counts up to 70.
        if (data.HealedUnitsAutomatically > 0)
            AnimateHealth(data.UnitsNum - data.HealedUnitsAutomatically, delay + sliderAnimationDelay);
    }

    public void AnimateResult(float delay) => AnimateHealth(data.UnitsNum, delay + sliderAnimationDelay);

    /// <summary>
    /// Jumps to the final count without FinishAt, so it also has to clear the tween and the dying
    /// flag, or IsAnimationDone would stay false.
    /// </summary>
    public void SkipAnimation()
    {
        countTween?.Kill();
        countTween = null;
        isDying = false;
        animator.SetBool("ReceiveDamage", false);
        slider.Value = data.UnitsNum;
        ShowAmount(data.UnitsNum);
        OfferHealing();
        Trigger(data.UnitsNum == 0 ? "Kill" : "Revive");
    }

    /// <summary>
    /// Does not write UnitsNum. FinishAt refreshes the buttons only if UnitsNum equals aliveUnits
    /// by the time the animation ends.
    /// </summary>
    public void ReviveUnits(int aliveUnits, int premiumCost)
    {
        // The player may heal the squad again while the last healing is still being shown.
        countTween?.Complete();
        // Stored before the animation starts, because UpdateHealButtons reads the price from the
        // data when the animation ends.
        data.HealingCost = premiumCost;
        healButton?.SetCostsInDiamonds(premiumCost);
        AnimateHealth(aliveUnits, sliderAnimationDelay);
    }

    public void ReviveUnitsToFullHealth()
    {
        // Set first, so that FinishAt recognises the full squad as the final count. The update at
        // the end hides the buttons at once, without waiting for the animation.
        data.UnitsNum = data.SquadSize;
        ReviveUnits(data.SquadSize, 0);
        UpdateHealButtons();
    }

    /// <summary>
    /// Nothing in this class calls it. After a Kill trigger from FinishAt, the slot counts as
    /// unfinished until this runs or a new animation or a skip resets the flag.
    /// </summary>
    [Callable]
    private void OnUnitKilledAnimationFinished() => isDying = false;

    /// <summary>
    /// The signal can arrive before SetupView, which is why UpdateHealButtons checks the data for
    /// null.
    /// </summary>
    [Inject]
    private void Initialize(UnitsRevivedSignal unitsRevived) => Subscribe(unitsRevived, UpdateHealButtons);

    private void AnimateHealth(int target, float delay)
    {
        // An overlap is only recorded; the old tween is then dropped and the new one continues
        // from the amount on the slider.
        if (countTween is not null)
            ErrorTracking.RecordException(
                "BattleResultAnimatorNotFinishedYet",
                "AnimateHealth is triggered before the previous animation was finished. "
                + "receiveDamageTween exists? True unitsNumTween exists? True");
        countTween?.Kill();
        countTween = null;
        isDying = false;
        var from = DisplayedAmount;
        // A squad shown as empty has to leave its killed pose before units are added to it.
        if (target > 0 && from < 1)
            Trigger("Revive");
        // Without a change there is nothing to count, for example for a squad without losses, so
        // the end state is applied immediately.
        if (target == from)
        {
            FinishAt(target);
            return;
        }

        animator.SetBool("ReceiveDamage", target < from);
        if (target > from)
            healEffect.Play();
        // The time is proportional to the share of the squad that changes: from 100 to 50 in a
        // squad of 100 takes half of the 2 seconds. The Max prevents a division by zero for an
        // empty squad.
        var seconds = (float)Math.Abs(from - target) / Math.Max(data.SquadSize, 1) * totalSliderAnimationDuration;
        var shown = (float)from;
        // The number starts at once and the slider follows after the delay, so with a delay of 0.5
        // and a duration of 1 second, FinishAt runs after 1.5 seconds.
        countTween = new Sequence()
            .Insert(0, Tween.To(
                () => shown,
                value =>
                {
                    shown = value;
                    ShowAmount((int)MathF.Round(value));
                },
                target, seconds))
            .Insert(delay, Tween.To(() => slider.Value, value => slider.Value = value, target, seconds))
            .OnComplete(() => FinishAt(target)).For(this);
    }

    private void FinishAt(int amount)
    {
        countTween = null;
        slider.Value = amount;
        ShowAmount(amount);
        // The count before healing differs from UnitsNum, so healing is not offered between the
        // two rounds.
        if (amount == data.UnitsNum)
            OfferHealing();
        animator.SetBool("ReceiveDamage", false);
        // A squad that already lies dead is not killed again; otherwise a count from 0 to 0 would
        // replay the death.
        if (amount > 0 || animator.IsIn("Unit Killed") || animator.IsIn("Unit Killed Idle"))
            return;
        isDying = true;
        Trigger("Kill");
    }

    /// <summary>
    /// Both triggers are cleared first, so that an older one the animator has not used yet cannot
    /// fire after the new one.
    /// </summary>
    private void Trigger(AnimatorKey name)
    {
        animator.ResetTrigger("Kill");
        animator.ResetTrigger("Revive");
        animator.SetTrigger(name);
    }

    private void ShowAmount(int amount)
    {
        amountText.Text = amount.AsFormattedAmount();
        amountText.Node.SetActive(amount > 0);
    }

    // Offers healing only after the animation has shown the losses, because the price would reveal them too early.
    private void OfferHealing()
    {
        hasShownLosses = true;
        UpdateHealButtons();
    }

    private void UpdateHealButtons()
    {
        // A slot that lacks either button never offers healing.
        if (healButton is null || reviveButton is null || data is null)
            return;
        // Needs losses that were already shown, a price above 0 and missing units. A price of 0
        // means that healing is impossible.
        var canHeal = hasShownLosses && data.HealingCost > 0 && data.UnitsNum != data.SquadSize;
        healButton.SetUnitType(data, healClicked.Fire);
        healButton.SetCostsInDiamonds(data.HealingCost);
        healButton.SetShown(canHeal);
        reviveButton.SetUnitType(data, openHealingWindow.Execute);
        // The item button additionally needs a healing item in the inventory, or a video ad
        // feature that is available and has credits left.
        reviveButton.SetShown(canHeal
            && (inventory.HasUnitHealingItems()
                || videoAds.ShouldShowVideoAdFeature() && videoAds.HasCreditsLeft(VideoAdFeature.VitalitySurge)));
    }
}
