using Tessary.Api.Records;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>
/// The crafting data from one response of the server. The constructor throws an exception if the response is invalid.
/// </summary>
public sealed class CraftingData
{
    private readonly OrderedDictionary<int, ICraftingSlot> craftingSlotsById = [];
    private readonly int recipeRefreshCountdown;

    public CraftingData(CraftVO vo, IDefaultRewardVOConverter converter)
    {
        UpdateActiveRecipe(vo.activeRecipe);
        foreach (var slot in vo.craftingSlots)
            craftingSlotsById.Add(slot.recipeId, new CraftingSlot(slot, converter));
        ChestProgress = new CraftChestProgress(converter);
        ChestProgress.Update(vo.progress);
        recipeRefreshCountdown = vo.recipesRefreshTimer + GameClock.TimeSinceStart;
    }

    public ActiveRecipe? ActiveRecipe { get; private set; }

    public CraftChestProgress ChestProgress { get; }

    /// <summary>A copy of the list of offered recipes, in the order in which the server sent them.</summary>
    public List<ICraftingSlot> Slots => [.. craftingSlotsById.Values];

    public ICraftingSlot? GetSlot(int recipeId) => craftingSlotsById.GetValueOrDefault(recipeId);

    /// <summary>Seconds until other recipes are offered.</summary>
    public int GetRecipeRefreshTimer() => Math.Max(0, recipeRefreshCountdown - GameClock.TimeSinceStart);

    public void UpdateActiveRecipe(ActiveRecipeVO? vo) => ActiveRecipe = ActiveRecipe.Of(vo);
}
