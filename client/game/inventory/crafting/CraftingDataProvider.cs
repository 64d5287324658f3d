using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Inventory.Crafting;

public static class CraftingConstants
{
    /// <summary>
    /// Resources that the player always sees while crafting. The overview of the recipes' costs does not repeat them.
    /// </summary>
    public static readonly ResourceType[] DEFAULT_CRAFT_RESOURCE_TYPES =
        [ResourceType.PREMIUM, ResourceType.SPELL_FRAGMENT, ResourceType.COMBINING_CATALYST_CURRENCY];
}

/// <summary>
/// Read access to the crafting data. Methods that take a recipe id expect a <see cref="ICraftingSlot.RecipeId"/>.
/// </summary>
public interface ICraftingDataProvider
{
    bool IsDisenchanting { get; }

    /// <summary>In seconds.</summary>
    int RecipeRefreshCountdown { get; }

    /// <summary>In diamonds.</summary>
    int RecipeRefreshCosts { get; }

    ActiveRecipe? ActiveRecipe { get; }

    bool HasCraftingData { get; }

    /// <summary>
    /// Whether crafting is unlocked, and the player has a finished academy that is connected to the road network.
    /// </summary>
    bool IsCraftingUnlocked();

    bool IsMagicAcademyResearched();

    bool HasSpellFragmentBonus();

    bool ShouldShowDisenchantConfirmationWindow(IInventoryItem item);

    List<ICraftingSlot> GetCraftingSlots();

    IReward? GetRecipeReward(int recipeId);

    /// <summary>Returns the points that crafting this recipe adds towards the next bonus chest.</summary>
    IReward? GetRecipePaybackReward(int recipeId);

    List<IRewardChance> GetPaybackRewardChances();

    ResourceCollection GetRecipeCosts(int recipeId);

    /// <summary>The number of spell fragments for disenchanting one such item, including the player's bonus.</summary>
    int GetSpellFragmentValue(IInventoryItem item);

    /// <summary>Whether a recipe is being crafted, or is finished and not collected yet.</summary>
    bool IsCraftingInProgress();

    bool HasRecipeRequirements(int recipeId);

    bool CanMissingRequirementsBePurchased(int recipeId);

    int GetPremiumCost(int recipeId);

    /// <summary>All types of resources that the available recipes cost. Diamonds are always included.</summary>
    HashSet<ResourceType> GetRecipeCostTypes();

    ICraftingSlot? GetRecipeSlot(int recipeId);

    /// <summary>The number of spell fragments for disenchanting an item is multiplied by this factor.</summary>
    float GetSpellFragmentBonusFactor();

    /// <summary>
    /// The bonus factor that the academy would have at its next level. Null at the highest level and without an academy.
    /// </summary>
    float? GetNextLevelSpellFragmentBonus();

    int GetRequiredPayback();

    int GetPaybackProgress();

    bool IsCollectible();

    /// <summary>
    /// Returns how much the player has of each given type, including items in the inventory. Leaves out
    /// <see cref="CraftingConstants.DEFAULT_CRAFT_RESOURCE_TYPES"/>.
    /// </summary>
    ResourceCollection GetResourcesIncludingInventoryRecipeCosts(HashSet<ResourceType> recipeCostTypes);

    /// <summary>In seconds.</summary>
    int GetCraftingTime(int recipeId);
}

public sealed class CraftingDataProvider(
    ICraftingModel model, ICraftingSettingsModel settings, IEffectsModelDataProvider effects,
    IEffectConfigModelDataProvider effectConfigs, ICityModelDataProvider city, IResourceModelDataProvider resources,
    IGoodsPremiumCostCalculator premiumCosts, IInstantItemDataProvider instantItems, IOwnPlayerModelDataProvider player,
    ICityEntityConfigsModelDataProvider buildings, ICityResearchDataProvider research, IFeatureModelDataProvider features)
    : ICraftingDataProvider
{
    private const string ACADEMY_BASE_NAME = "D_{0}_MagicAcademy";

    public bool IsDisenchanting => model.IsDisenchanting;

    public int RecipeRefreshCountdown => model.RecipeRefreshCountdown;

    public int RecipeRefreshCosts => settings.RecipeRefreshCosts;

    public ActiveRecipe? ActiveRecipe => model.ActiveRecipe;

    public bool HasCraftingData => model.HasCraftingData;

    public bool IsCraftingUnlocked() => features.IsFeatureUnlocked(FeatureId.CRAFTING)
        && city.GetAcademy() is { IsConnected: true } academy && !academy.IsInConstructionOrUpgrading();

    public bool IsMagicAcademyResearched() =>
        buildings.GetCityEntityConfigForEntityBaseName(string.Format(ACADEMY_BASE_NAME, player.Race)) is { } academy
        && research.IsEntityResearched(academy);

    public bool HasSpellFragmentBonus() => GetSpellFragmentBonusFactor() > 1;

    public bool ShouldShowDisenchantConfirmationWindow(IInventoryItem item) =>
        item is ICityEntityItem || item.Rarity > Rarity.Common;

    public List<ICraftingSlot> GetCraftingSlots() => model.CraftingSlots;

    public IReward? GetRecipeReward(int recipeId) => model.GetCraftingSlot(recipeId)?.RewardConfig.CraftedItem;

    public IReward? GetRecipePaybackReward(int recipeId)
    {
        var payback = model.GetCraftingSlot(recipeId)?.RewardConfig.PaybackReward;
        var bonus = (int)effects.GetEffectFactor(EffectActionName.CRAFTING_PAYBACK_BONUS, baseFactor: 1);
        return bonus != 0 && payback is ReceiveResourceReward { Resource: var resource } reward
            ? reward with { Resource = resource with { Value = resource.Value + bonus } }
            : payback;
    }

    public List<IRewardChance> GetPaybackRewardChances() => model.PaybackRewardChances;

    public ResourceCollection GetRecipeCosts(int recipeId) => new(CostsOf(recipeId).Where(cost => cost.Value > 0));

    public int GetSpellFragmentValue(IInventoryItem item) =>
        (int)MathF.Round(item.SpellFragments * GetSpellFragmentBonusFactor());

    public bool IsCraftingInProgress() => ActiveRecipe is not null;

    public bool HasRecipeRequirements(int recipeId) => !GetMissingRequirements(recipeId).Any();

    public bool CanMissingRequirementsBePurchased(int recipeId)
    {
        var purchasable = resources.GetPurchasableResources();
        return GetMissingRequirements(recipeId).All(missing => purchasable.Contains(missing.Type));
    }

    public int GetPremiumCost(int recipeId) =>
        model.GetCraftingSlot(recipeId) is { } slot ? premiumCosts.GetPremiumForMissingResources(slot) : 0;

    public HashSet<ResourceType> GetRecipeCostTypes() =>
    [
        ResourceType.PREMIUM,
        .. model.CraftingSlots.Where(slot => slot.State == CraftingSlotState.Available).SelectMany(slot => slot.RecipeCosts.Ids),
    ];

    public ICraftingSlot? GetRecipeSlot(int recipeId) => model.GetCraftingSlot(recipeId);

    public float GetSpellFragmentBonusFactor() => effects.GetEffectFactor(EffectActionName.SPELL_FRAGMENTS_BONUS_EFFECT);

    public float? GetNextLevelSpellFragmentBonus() =>
        city.GetAcademy()?.ActiveLevel() is { } level
        && effectConfigs.GetEffectConfigByName(EffectActionName.SPELL_FRAGMENTS_BONUS_EFFECT) is { } bonus
        && level < bonus.MaxFactorLevel
            ? bonus.GetFactorByLevel(level + 1)
            : null;

    public int GetRequiredPayback() => settings.RequiredTotalPayback;

    public int GetPaybackProgress() => model.PaybackProgress;

    public bool IsCollectible() => ActiveRecipe?.RemainingTime.IsOver() ?? false;

    public ResourceCollection GetResourcesIncludingInventoryRecipeCosts(HashSet<ResourceType> recipeCostTypes) => new(
        from held in resources.GetResourcesByType(recipeCostTypes)
        where !CraftingConstants.DEFAULT_CRAFT_RESOURCE_TYPES.Contains(held.Type)
        select IsInstantItem(held) ? held with { Value = instantItems.GetInstantItemAmount(held.Type) } : held);

    public int GetCraftingTime(int recipeId) => model.GetCraftingSlot(recipeId)?.CraftingTime ?? 0;

    private ResourceCollection CostsOf(int recipeId) =>
        model.GetCraftingSlot(recipeId)?.RecipeCosts ?? ResourceCollection.EMPTY_COLLECTION;

    private IEnumerable<Resource> GetMissingRequirements(int recipeId)
    {
        var costs = CostsOf(recipeId);
        var missingItems =
            from cost in costs
            where IsInstantItem(cost)
            let missing = cost.Value - instantItems.GetInstantItemAmount(cost.Type)
            where missing > 0
            select cost with { Value = missing };
        return missingItems.Concat(resources.GetMissingResourcesFor(costs).Where(missing => !IsInstantItem(missing)));
    }

    private bool IsInstantItem(Resource resource) =>
        resources.IsResourceInResourceSet(resource.Type, ResourceSetId.INSTANT_ITEMS);
}
