using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>The card of a recipe; see the template "Inventory/Crafting/Recipe".</summary>
public sealed class RecipeSlot : Component
{
    private static readonly AnimatorKey AddToSlot = "AddToSlot", InProgress = "InProgress", ToDone = "ToDone",
        Reshuffle = "Reshuffle", Abort = "Abort", SetInProgress = "SetInProgress", SetFinished = "SetFinished",
        SetDone = "SetDone";

    [Wired] private readonly Animator animator = null!;
    [Wired] private readonly ButtonComponent recipeButton = null!, premiumButton = null!;
    [Wired]
    private readonly Image cardBackground = null!, disabledCardBackground = null!, itemImage = null!,
        paybackImage = null!;
    [Wired] private readonly Text itemAmount = null!, paybackAmount = null!, craftingTime = null!;
    [Wired] private readonly Node paybackBoosted = null!, resourceCosts = null!, premiumCosts = null!;
    [Wired] private readonly ResourceSlotMediator costList = null!;
    [Wired] private readonly RewardTooltip rewardTooltip = null!;
    [Wired] private readonly DesaturateShaderGroup desaturation = null!;
    [Wired] private readonly Color enabledTint = Color.White, disabledTint = Color.White;
    [Wired] private readonly float premiumAnimationDuration = 0.2f;

    private CraftingSlotState state;
    private Tween? premiumTween;

    public void SetupButtons(Action onRecipe, Action onPremium)
    {
        recipeButton.OverwriteOnClickListener(onRecipe);
        premiumButton.OverwriteOnClickListener(onPremium);
        premiumTween?.Kill();
        premiumTween = null;
        premiumCosts.SetActive(false);
        resourceCosts.SetActive(true);
    }

    public void SetItem(IReward reward, IRewardInfo info)
    {
        itemImage.Sprite = info.GetIcon();
        itemAmount.Text = "x" + info.GetAmount().AsFormattedAmount();
        rewardTooltip.SetReward(reward);
    }

    public void SetPayback(IRewardInfo info, bool isBoosted, Color color)
    {
        paybackImage.Sprite = info.GetIcon();
        paybackAmount.Text = info.GetAmount().AsFormattedAmount();
        paybackAmount.Color = color;
        paybackBoosted.SetActive(isBoosted);
    }

    public void SetCosts(IReadOnlyList<IResourceInfo> costs, string time)
    {
        costList.UpdateResourceSlots(costs, shouldHideIfNoneActive: false);
        craftingTime.Text = time;
    }

    public void SetBackground(IRarityDefinition? rarity)
    {
        cardBackground.Sprite = rarity?.CraftingSlotCard ?? cardBackground.Sprite;
        disabledCardBackground.Sprite = rarity?.DisabledCraftingSlotCard ?? disabledCardBackground.Sprite;
    }

    public void SetAvailable(bool isBuyable, bool canStart)
    {
        recipeButton.SetButtonActive(canStart);
        premiumButton.SetButtonActive(canStart);
        cardBackground.Color = isBuyable ? enabledTint : disabledTint;
        desaturation.Desaturate(!isBuyable);
    }

    public void SetState(CraftingSlotState newState)
    {
        state = newState;
        Play(newState switch
        {
            CraftingSlotState.Collected => SetDone,
            CraftingSlotState.Ready => SetFinished,
            CraftingSlotState.Active => SetInProgress,
            _ => default(AnimatorKey?),
        });
    }

    public void AnimateState(CraftingSlotState newState)
    {
        var before = state;
        state = newState;
        Play((before, newState) switch
        {
            (CraftingSlotState.Available, CraftingSlotState.Active) => AddToSlot,
            (CraftingSlotState.Available, CraftingSlotState.Ready) => SetFinished,
            (CraftingSlotState.Active, CraftingSlotState.Available) => Abort,
            (CraftingSlotState.Active, CraftingSlotState.Ready) => InProgress,
            (CraftingSlotState.Ready, CraftingSlotState.Collected) => ToDone,
            _ => default(AnimatorKey?),
        });
    }

    public void PlayReshuffle()
    {
        if (IsActiveAndEnabled)
            Play(Reshuffle);
    }

    public void SetPremiumPrice(int price) => premiumButton.SetText(price.AsFormattedPremiumAmount());

    /// <summary>Shows either the price in diamonds or the costs in resources. Returns false if nothing changes.</summary>
    public bool ShowPremium(bool isShown)
    {
        if (premiumTween is { IsActive: true } || premiumCosts.ActiveSelf == isShown)
            return false;
        if (isShown)
        {
            premiumCosts.LocalScale = Vector2.Zero;
            premiumCosts.SetActive(true);
            premiumTween = premiumCosts.TweenScale(1, premiumAnimationDuration)
                .WithEase(Ease.OutBack).OnComplete(() => resourceCosts.SetActive(false));
        }
        else
        {
            resourceCosts.SetActive(true);
            premiumTween = premiumCosts.TweenScale(0, premiumAnimationDuration)
                .WithEase(Ease.InBack).OnComplete(() => premiumCosts.SetActive(false));
        }

        return true;
    }

    private void Play(AnimatorKey? trigger)
    {
        if (trigger is { } key)
            animator.PlayTrigger(this, key);
    }
}
