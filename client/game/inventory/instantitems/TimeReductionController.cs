/*
 * Opens the time-reduction window for several kinds of timer and turns the use of an item into a
 * server request. An opening method wraps its target in a parameter object, which is injected and
 * handed to the dialog. When the player uses an item, the parameter's command leads back to a
 * method here, which names the target, picks the request settings and says what to undo on
 * failure. The spire gate builds its own requests, because opening it also loads encounters.
 */
using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Inventory.Crafting;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Spire;
using Tessary.Client.Game.Trade.Merchants;
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Scouting;

namespace Tessary.Client.Game.Inventory.InstantItems;

public sealed class CityEntityConstructionTimeReductionParameter(ICityEntity entity)
    : AbstractCityEntityTimeReductionParameter(entity)
{
    public override string GetText() =>
        CityEntity.CityEntityConfig.Level < 2 ? this._("Constructing... ") : this._("Upgrading...");

    public override int GetTotalTime() => CityEntity.CityEntityConfig.ConstructionTime;
}

/// <summary>Opens the window for shortening a timer with items, and reports the used items to the server.</summary>
public sealed class TimeReductionController(
    OpenDialogCommand openDialog, Container container, IProductionQueueDataProvider queues, ICityEntitiesModelSetters city,
    ICraftingDataProvider crafting, ICraftingModelSetter craftingModel, IProductionDataProvider production,
    ISpireDataProvider spire, ISpireRequestsFactory spireRequests, SpireGetStateDataCommand getSpireState) : QuorController
{
    // The request settings for an item that ends the timer. The player has to wait for the server's response.
    private static readonly BaseBackendRequestSettings Finishing = new(shouldShowLoadingBlocker: true);

    public void OpenWindowForConstruction(ICityEntity entity) =>
        OpenTimeReductionWindow(new CityEntityConstructionTimeReductionParameter(entity));

    public void OpenWindowForProduction(ICityEntity entity)
    {
        // Without a current product no window opens. The amount, set bonuses included, is
        // calculated once here and stays the same while the window is open.
        if (entity.CurrentProduct is { } product)
            OpenTimeReductionWindow(new CityEntityProductionTimeReductionParameter(
                entity, production.GetTotalProductionAmountIncludingSetBonuses(product, entity.Id)));
    }

    public void OpenWindowForQueuedProduction(ICityEntity entity)
    {
        // A building without a production queue opens no window.
        if (queues.GetProductionQueue(entity) is { } queue)
            OpenTimeReductionWindow(new CityEntityQueuedProductionTimeReductionParameter(entity, queue));
    }

    public void OpenWindowForCrafting(int recipeId) => OpenTimeReductionWindow(new CraftingTimeReductionParameter(recipeId));

    public void OpenWindowForScouting(IScoutData scout) => OpenTimeReductionWindow(new ScoutingTimeReductionParameter(scout));

    public void OpenWindowForTournament(ITournamentProvince province) =>
        OpenTimeReductionWindow(new TournamentTimeReductionParameter(province));

    /// <summary>
    /// Takes no argument because the parameter reads the gate's times from the spire's data
    /// provider.
    /// </summary>
    public void OpenWindowForSpireGate() => OpenTimeReductionWindow(new SpireGateTimeReductionParameter());

    public void OpenWindowForMerchant(Merchant merchant) => OpenTimeReductionWindow(new MerchantTimeReductionParameter(merchant));

    /// <summary>
    /// No local state changes before sending, so there is nothing to undo on failure.
    /// </summary>
    public void UseMerchantItem(Merchant merchant, ITimeReductionItem item) => Use(
        item, new MerchantTargetVO { merchantId = merchant.Id }, SettingsFor(item, merchant.RemainingActiveTradingTime),
        static () => { });

    public void UseScoutingItem(IScoutData scout, ITimeReductionItem item)
    {
        // Set before sending, so the window's button locks at once. Only a failure clears it
        // again; after success this record stays outdated.
        scout.IsOutdated = true;
        Use(item, Target(scout.CellPosition), SettingsFor(item, scout.RemainingTime), () => scout.IsOutdated = false);
    }

    /// <summary>
    /// A province without a remaining time counts as having zero left, so the item is treated as
    /// ending the timer.
    /// </summary>
    public void UseTournamentItem(ITournamentProvince province, ITimeReductionItem item) => Use(
        item, Target(province.CellPosition), SettingsFor(item, province.RemainingTime ?? RemainingTime.ZERO), static () => { });

    public void UseCityEntityItem(ICityEntity entity, ITimeReductionItem item)
    {
        // Blocks the building before the request goes out, and a failure unblocks it.
        city.SetEntityInteractionDisabled(entity, true);
        // The settings are null whatever the item's length, so even an item that ends the timer
        // does not use the loading blocker settings.
        Use(item, new BuildingTargetVO { entityId = entity.Id }, null, () => city.SetEntityInteractionDisabled(entity, false));
    }

    /// <summary>
    /// The remaining time is that of the active recipe, or zero without one. On failure ConfirmData
    /// runs on the crafting model.
    /// </summary>
    public void UseCraftingItem(int recipeId, ITimeReductionItem item) => Use(
        item, new CraftingTargetVO(), SettingsFor(item, crafting.ActiveRecipe?.RemainingTime ?? RemainingTime.ZERO),
        craftingModel.ConfirmData);

    /// <summary>If the item opens the gate, the encounters behind the gate are requested too.</summary>
    public void UseSpireGateItem(ITimeReductionItem item, int remainingSeconds)
    {
        // The use of the item stays first in the list, ahead of any encounter requests.
        List<ServerRequest> requests = [new RequestInventoryServiceUseItemOn(item.Id, new SpireGateTargetVO())];
        // An item of 300 seconds opens a gate with 300 or fewer left, but not one with 301.
        var isOpening = item.Seconds >= remainingSeconds;
        // Without an active spire point there is no gate id to ask for, so only the item request
        // is sent.
        if (isOpening && spire.GetActiveSpirePoint() is { Id: var gate })
            requests.AddRange(spireRequests.CreateGetEncounterRequests(gate));

        // If no answer arrives, the client asks the server for the current state.
        SendForVerdict([.. requests], static _ => { }, getSpireState.Execute, isOpening ? Finishing : null);
    }

    /// <summary>
    /// An item that covers the remaining whole seconds gets the finishing settings: 300 against 300
    /// does, 300 against 301 gives null.
    /// </summary>
    private static BaseBackendRequestSettings? SettingsFor(ITimeReductionItem item, RemainingTime remaining) =>
        item.Seconds < remaining.GetRemainingWholeSeconds() ? null : Finishing;

    // The protocol swaps the names of the axes: its `r` is the column, which is called `Q` in the client.
    private static ProvinceTargetVO Target(OffsetCoordinate cell) => new() { r = cell.Q, q = cell.R };

    /// <summary>
    /// The parameter is created with new, so its injected fields are null and its signal handlers
    /// unregistered until Inject has run. The dialog must therefore open afterwards.
    /// </summary>
    private void OpenTimeReductionWindow(TimeReductionWindowParameter parameter)
    {
        container.Inject(parameter);
        openDialog.Execute(DialogConstants.ReduceTime, parameter);
    }

    /// <param name="release">Called if the request fails.</param>
    private void Use(ITimeReductionItem item, TargetVO target, BaseBackendRequestSettings? settings, Action release) =>
        SendForVerdict(
            [new RequestInventoryServiceUseItemOn(item.Id, target)],
            isGranted =>
            {
                // A refusal releases here, and a missing answer releases through the separate
                // argument below. A granted request leaves the caller's lock in place.
                if (!isGranted)
                    release();
            },
            release, settings);
}
