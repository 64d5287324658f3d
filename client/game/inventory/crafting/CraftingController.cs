/*
 * Translates crafting commands into server requests and writes the answers into the model. A
 * request may carry a change of slot state, which is applied only after a positive verdict; a
 * refused or lost request makes the model confirm its current data. Separate subscriptions handle
 * the replies that bring full data, the active recipe, progress or rewards. While a recipe is
 * running, one scheduled routine asks for fresh data at the time it should be finished.
 */
using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Frame.Lifecycle;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>Sends crafting requests to the server. Recipes change their state once the server has accepted a request.</summary>
public sealed class CraftingController(
    ICraftingModelSetter model, ICraftingDataProvider crafting, IResourceModelDataProvider resources,
    IDialogModelDataProvider dialogs, IFeatureModelDataProvider features, CloseCurrentDialogCommand closeCurrentDialog,
    CraftedItemsCollectedSignal.Trigger itemsCollected, CraftingChestRewardsCollectedSignal.Trigger chestCollected,
    AppEnteredBackgroundSignal enteredBackground, ResourcesUpdateSignal resourcesUpdated) : QuorController
{
    /// <summary>
    /// Holds at most one waiting request, which is replaced whenever a new one is scheduled.
    /// </summary>
    private Routine? scheduledCraftDataRequest;

    /// <summary>
    /// Nothing is requested while the crafting feature is locked.
    /// </summary>
    public void GetData()
    {
        if (features.IsFeatureUnlocked(FeatureId.CRAFTING))
            RequestData();
    }

    public void CraftRecipe(int recipeId) => Start(recipeId, new RequestCraftServiceStartCrafting(recipeId));

    public void PremiumCraftRecipe(int recipeId) => Start(recipeId, new RequestCraftServiceStartPremiumCrafting(recipeId));

    public void InstantFinishCrafting() => ChangeActive(new RequestCraftServiceInstantFinish(), CraftingSlotState.Ready);

    public void CancelCrafting() => ChangeActive(new RequestCraftServiceCancelCrafting(), CraftingSlotState.Available);

    /// <summary>
    /// No slot state is passed along here. The collected items arrive in a reply of their own,
    /// which fires the signal.
    /// </summary>
    public void CollectCraftedItem() => Send(new RequestCraftServiceCollectCraftedItems());

    public void CollectChest() => Send(new RequestCraftServiceCollectChestRewards());

    public void InstantRefreshSlots() => Send(new RequestCraftServiceInstantRefreshSlots());

    public void UpdateSlotState(int recipeId, CraftingSlotState newState) => model.SetSlotState(recipeId, newState);

    protected override void SubscribeToBus()
    {
        // A reply without data becomes an empty list, so subscribers need no check for null.
        Subscribe<ResponseCraftServiceCollectChestRewards>(reply => chestCollected.Fire(reply.ResponseData ?? []));
        Subscribe<ResponseCraftServiceCollectCraftedItems>(reply => itemsCollected.Fire(reply.ResponseData ?? []));
        Subscribe<ResponseCraftServiceGetCraftingData>(reply =>
        {
            model.SetupCraftingModel(reply.ResponseData);
            ScheduleCraftDataRequest(reply.ResponseData.activeRecipe);
        });
        Subscribe<ResponseCraftServiceInstantRefreshSlots>(reply => model.SetupCraftingModel(reply.ResponseData));
        Subscribe<ResponseCraftServiceUpdateActiveRecipe>(reply => UpdateActiveRecipe(reply.ResponseData));
        Subscribe<ResponseCraftServiceUpdateProgress>(reply => model.UpdateProgress(reply.ResponseData));
        Subscribe(enteredBackground, OnEnteredBackground);
        Subscribe(resourcesUpdated, OnResourcesUpdated);
    }

    protected override void Invalidate() => scheduledCraftDataRequest?.Stop();

    private void RequestData() => MessageBus.SendBackendMessage(new RequestCraftServiceGetCraftingData());

    /// <summary>
    /// The state is chosen when the request is sent: Active if no recipe is active, otherwise
    /// Available. An active recipe that arrives before the verdict therefore does not alter the
    /// choice.
    /// </summary>
    private void Start(int recipeId, ServerRequest request) => Send(
        request, recipeId, crafting.ActiveRecipe is null ? CraftingSlotState.Active : CraftingSlotState.Available);

    /// <summary>
    /// Without an active recipe nothing is sent. The id is taken before sending, so the verdict
    /// changes the slot of that recipe even if another has become active since.
    /// </summary>
    private void ChangeActive(ServerRequest request, CraftingSlotState newState)
    {
        if (crafting.ActiveRecipe is { } recipe)
            Send(request, recipe.RecipeId, newState);
    }

    private void Send(ServerRequest request, int recipeId, CraftingSlotState newState) =>
        Send(request, () => model.SetSlotState(recipeId, newState));

    // The academy's window waits for updated data. If the request fails, the current data is announced again to end the wait.
    private void Send(ServerRequest request, Action? onGranted = null) => SendForVerdict(
        [request],
        isGranted =>
        {
            if (isGranted)
                onGranted?.Invoke();
            else
                model.ConfirmData();
        },
        onLost: model.ConfirmData);

    private void UpdateActiveRecipe(ActiveRecipeVO? recipe)
    {
        model.UpdateActiveRecipe(recipe);
        if (recipe is null)
            return;
        // No time left means that the recipe is finished, so its slot becomes Ready at once. The
        // call below then only stops an older routine and starts none.
        if (recipe.remainingTime == 0)
            model.SetSlotState(recipe.recipeId, CraftingSlotState.Ready);
        ScheduleCraftDataRequest(recipe);
    }

    private void ScheduleCraftDataRequest(ActiveRecipeVO? recipe)
    {
        // Without this, the routine for the previous recipe would also run to its end and send a
        // second request.
        scheduledCraftDataRequest?.Stop();
        // A recipe with 90 seconds left leads to a request after 90 seconds. Null or zero seconds
        // leaves nothing scheduled.
        scheduledCraftDataRequest =
            recipe is { remainingTime: > 0 } ? CoroutineService.StartCoroutine(RequestDataAfter(recipe.remainingTime)) : null;
    }

    private IEnumerator RequestDataAfter(int seconds)
    {
        yield return new WaitForGameClockRealtimeSeconds(seconds);
        // The reply passes through ScheduleCraftDataRequest again, so if the server still reports
        // time left, another wait begins.
        RequestData();
    }

    /// <summary>
    /// Both conditions must hold: a recipe is in progress and the academy is the current dialog.
    /// Other dialogs stay open.
    /// </summary>
    private void OnEnteredBackground()
    {
        if (crafting.IsCraftingInProgress()
            && dialogs.CurrentOpenedDialog?.DialogName == DialogConstants.CityEntityAcademy.Name)
            closeCurrentDialog.Execute();
    }

    private void OnResourcesUpdated(List<ResourceType> changed)
    {
        // The signal reports many kinds of resources, so the payback progress is set only when its
        // own resource is among them.
        if (changed.Contains(ResourceType.CRAFT_PAYBACK))
            model.SetPaybackProgress(resources.GetResourceByType(ResourceType.CRAFT_PAYBACK));
    }
}
