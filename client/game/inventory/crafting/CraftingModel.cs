using Tessary.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>
/// The recipes on offer and the progress of the crafting chest. Both are empty until the server sends the first crafting data.
/// </summary>
public interface ICraftingModel
{
    /// <summary>Whether the inventory is in disenchant mode, in which the player turns items into spell fragments.</summary>
    bool IsDisenchanting { get; }

    /// <summary>Seconds until other recipes are offered.</summary>
    int RecipeRefreshCountdown { get; }

    ActiveRecipe? ActiveRecipe { get; }

    /// <summary>A copy of the list of offered recipes.</summary>
    List<ICraftingSlot> CraftingSlots { get; }

    int PaybackProgress { get; }

    List<IRewardChance> PaybackRewardChances { get; }

    bool HasCraftingData { get; }

    ICraftingSlot? GetCraftingSlot(int recipeId);
}

public interface ICraftingModelSetter
{
    /// <summary>Fires <see cref="DisenchantModeUpdatedSignal"/> even if nothing changes.</summary>
    void SetDisenchantingMode(bool enable);

    void SetupCraftingModel(CraftVO craftVo);

    void UpdateActiveRecipe(ActiveRecipeVO? activeRecipeVO);

    void UpdateProgress(ProgressVO progressVO);

    void SetSlotState(int recipeId, CraftingSlotState newState);

    void SetPaybackProgress(int newPaybackProgress);

    /// <summary>
    /// Fires <see cref="CraftDataUpdatedSignal"/> although nothing has changed. Without the signal, views would keep waiting
    /// after a failed request.
    /// </summary>
    void ConfirmData();
}

public sealed class CraftingModel(
    DisenchantModeUpdatedSignal.Trigger disenchantModeUpdated, CraftDataUpdatedSignal.Trigger dataUpdated,
    IDefaultRewardVOConverter converter) : InvalidatableModel, ICraftingModel, ICraftingModelSetter
{
    private CraftingData? data;

    public bool IsDisenchanting { get; private set; }

    public int RecipeRefreshCountdown => data?.GetRecipeRefreshTimer() ?? 0;

    public ActiveRecipe? ActiveRecipe => data?.ActiveRecipe;

    public List<ICraftingSlot> CraftingSlots => data?.Slots ?? [];

    public int PaybackProgress => data?.ChestProgress.CurrentValue ?? 0;

    public List<IRewardChance> PaybackRewardChances => data?.ChestProgress.RewardChances ?? [];

    public bool HasCraftingData => data is not null;

    public ICraftingSlot? GetCraftingSlot(int recipeId) => data?.GetSlot(recipeId);

    public void SetDisenchantingMode(bool enable) => disenchantModeUpdated.Fire(IsDisenchanting = enable);

    public void SetupCraftingModel(CraftVO craftVo)
    {
        data = new CraftingData(craftVo, converter);
        dataUpdated.Fire();
    }

    public void UpdateActiveRecipe(ActiveRecipeVO? activeRecipeVO) => Update(data => data.UpdateActiveRecipe(activeRecipeVO));

    public void UpdateProgress(ProgressVO progressVO) => Update(data => data.ChestProgress.Update(progressVO));

    public void SetSlotState(int recipeId, CraftingSlotState newState)
    {
        if (GetCraftingSlot(recipeId) is not { } slot || slot.State == newState)
            return;
        slot.State = newState;
        dataUpdated.Fire();
    }

    public void SetPaybackProgress(int newPaybackProgress) =>
        Update(data => data.ChestProgress.CurrentValue = newPaybackProgress);

    public void ConfirmData() => dataUpdated.Fire();

    public override void Invalidate()
    {
        data = null;
        IsDisenchanting = false;
    }

    // Ignores changes that arrive before the first complete record, because that record will contain them.
    private void Update(Action<CraftingData> change)
    {
        if (data is null)
            return;
        change(data);
        dataUpdated.Fire();
    }
}
