using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>
/// The card of one recipe. If the player lacks resources, a click shows the price in diamonds for a few seconds.
/// </summary>
public sealed class RecipeSlotMediator : Component
{
    private const int PremiumButtonSeconds = 3;

    [Wired] private readonly RecipeSlot recipeSlot = null!;

    [Inject] private readonly ICraftingDataProvider crafting = null!;
    [Inject] private readonly CraftRecipeCommand craft = null!;
    [Inject] private readonly PremiumCraftRecipeCommand premiumCraft = null!;
    [Inject] private readonly IPremiumHandler premium = null!;
    [Inject] private readonly IBasicRewardInfoFactory basicInfos = null!;
    [Inject] private readonly ILargeIconRewardInfoFactory largeInfos = null!;
    [Inject] private readonly IResourceInfoFactory resourceInfos = null!;
    [Inject] private readonly IEffectsModelDataProvider effects = null!;
    [Inject] private readonly ISettings settings = null!;

    private BlockingSpinner loadingBlocker = null!;
    private DelayedCall? autoHide;
    private int recipeId;

    public event Action<RecipeSlotMediator>? PremiumButtonShown;

    public void Setup(BlockingSpinner blocker) => loadingBlocker = blocker;

    public void SetRecipe(int newRecipeId, bool shouldReshuffleAllAvailable)
    {
        var before = recipeId;
        var isNew = recipeId != newRecipeId;
        recipeId = newRecipeId;
        var shouldReshuffle = (before != 0 && isNew)
            || (shouldReshuffleAllAvailable && crafting.GetRecipeSlot(recipeId)?.State == CraftingSlotState.Available);
        if (isNew)
        {
            UpdateCosts();
            if (crafting.GetRecipeReward(recipeId) is { } reward && largeInfos.ConvertToRewardInfo(reward) is { } info)
                recipeSlot.SetItem(reward, info);
            SetupPaybackReward();
            recipeSlot.SetBackground(
                crafting.GetRecipeSlot(recipeId) is { } slot ? settings.GetRarityDefinition(slot.Rarity) : null);
            SetupButtons();
        }

        if (shouldReshuffle)
            recipeSlot.PlayReshuffle();
        UpdateState(isAnimated: true);
    }

    public void UpdateState(bool isAnimated)
    {
        if (crafting.GetRecipeSlot(recipeId) is not { } slot)
            return;
        if (isAnimated)
            recipeSlot.AnimateState(slot.State);
        else
            recipeSlot.SetState(slot.State);
        UpdateAvailability();
    }

    public void UpdateAvailability()
    {
        if (crafting.GetRecipeSlot(recipeId) is not { } slot)
            return;
        var isBuyable = crafting.CanMissingRequirementsBePurchased(recipeId);
        recipeSlot.SetAvailable(
            isBuyable, isBuyable && slot.State == CraftingSlotState.Available && !crafting.IsCraftingInProgress());
    }

    public void UpdateCosts()
    {
        var colors = settings.GetFontColors();
        recipeSlot.SetCosts(
            resourceInfos.CreateResourceInfoFromResourceCollectionWithAvailability(
                crafting.GetRecipeCosts(recipeId), colors?.White, colors?.BrightNegative),
            TimeFormatting.GetStaticTimeDisplay(crafting.GetCraftingTime(recipeId)));
    }

    public void SetupPaybackReward()
    {
        if (basicInfos.ConvertToRewardInfo(crafting.GetRecipePaybackReward(recipeId)) is not { } payback)
            return;
        var isBoosted = effects.HasEffect(EffectActionName.CRAFTING_PAYBACK_BONUS);
        var colors = settings.GetFontColors();
        recipeSlot.SetPayback(payback, isBoosted, (isBoosted ? colors?.ExtraLightGreen : colors?.White) ?? Color.White);
    }

    public void SetPremiumButtonActive(bool active)
    {
        // While the price is still appearing, it cannot be hidden. It must then hide by itself later.
        var isChanged = recipeSlot.ShowPremium(active);
        if (active || isChanged)
            GameClock.RemoveDelayedCall(autoHide);
        if (!active)
            return;
        PremiumButtonShown?.Invoke(this);
        autoHide = GameClock.DelayCall(() => SetPremiumButtonActive(false), PremiumButtonSeconds);
    }

    public void SetupButtons() => recipeSlot.SetupButtons(OnRecipeClicked, OnPremiumClicked);

    protected override void OnStart() => UpdateState(isAnimated: false);

    protected override void OnDestroy() => GameClock.RemoveDelayedCall(autoHide);

    private void OnRecipeClicked()
    {
        if (!crafting.HasRecipeRequirements(recipeId))
        {
            recipeSlot.SetPremiumPrice(crafting.GetPremiumCost(recipeId));
            SetPremiumButtonActive(true);
            return;
        }

        loadingBlocker.Show();
        craft.Execute(recipeId);
    }

    private void OnPremiumClicked()
    {
        // The card may show another recipe by the time that the player has agreed to the price.
        var chosen = recipeId;
        premium.Spend(crafting.GetPremiumCost(chosen), () =>
        {
            loadingBlocker.Show();
            premiumCraft.Execute(chosen);
        });
    }
}
