/*
 * Decides when the piece buttons and the supply chest button can be used, and handles their
 * clicks. OnStart gives each view a click callback; afterwards board, state and resource signals
 * all lead to UpdateGeneratorLock, which works out the locks anew from the board, lastState,
 * isAnswerPending and the player's funds. A paid click stores the action, runs its command and
 * then deducts the chest's cost locally.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Merge;

/// <summary>
/// Locks and unlocks the buttons that make new pieces. After a click, deducts the price without waiting for the server.
/// </summary>
public sealed class MergeGeneratorMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly List<MergeGeneratorView> views = [];
    [Wired] private readonly SupplyChestView supplyGeneratorView = null!;

    [Inject] private readonly IMergeBoardModelDataProvider board = null!;
    [Inject] private readonly IMergeGameViewModelDataManipulator viewModel = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly ICurrencyEventAssetProvider assets = null!;
    [Inject] private readonly IChestsDataProvider chests = null!;
    [Inject] private readonly IResourceModelFaker faker = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly RequestAddPlaceholderCommand addPlaceholder = null!;
    [Inject] private readonly RequestSupplyChestCommand openSupplyChest = null!;

    /// <summary>
    /// Set by a paid click on a piece button and cleared by the next board signal. It holds back
    /// only the supply chest, so the piece buttons can still be clicked in quick succession.
    /// </summary>
    private bool isAnswerPending;
    private MergeGameState lastState;

    protected override void OnStart()
    {
        if (!currencyEvent.IsEventActive())
            return;
        foreach (var view in views)
            view.Setup(OnGeneratorWasUsed);
        supplyGeneratorView.Setup(OnSupplyChestWasUsed);
        UpdateGeneratorLock();
    }

    [Inject]
    private void Listen(
        MergeBoardCellsUpdatedSignal updated, MergeBoardCellsInitializedSignal initialized,
        MergeGameStateChangedSignal stateChanged,
        ResourcesUpdateSignal resourcesUpdated)
    {
        Subscribe(updated, OnMergeBoardWasUpdated);
        Subscribe(initialized, OnMergeBoardWasUpdated);
        Subscribe(stateChanged, state =>
        {
            lastState = state;
            UpdateGeneratorLock();
        });
        Subscribe(resourcesUpdated, _ => UpdateGeneratorLock());
    }

    private void OnMergeBoardWasUpdated(List<int> positions)
    {
        isAnswerPending = false;
        UpdateGeneratorLock();
    }

    private void UpdateGeneratorLock()
    {
        if (!currencyEvent.IsEventActive())
            return;
        var hasRoom = board.GetNextPosition() > 0;
        // The "or" belongs to the pattern, so hasRoom is required in both states. Missing currency
        // does not lock these buttons, because a click can then lead to the shop.
        foreach (var view in views)
            view.SetUnlocked(hasRoom && lastState is MergeGameState.Idle or MergeGameState.Generators);
        // The supply chest needs more than the piece buttons: it stays locked in the Generators
        // state, while an answer is pending, and when the player cannot pay for it.
        supplyGeneratorView.SetUnlocked(
            hasRoom && !isAnswerPending && lastState == MergeGameState.Idle
            && currencyEvent.CanAffordChest(supplyGeneratorView.ChestId));
    }

    private void OnGeneratorWasUsed(AbstractMergeGeneratorView view)
    {
        if (!currencyEvent.CanAffordChest(view.ChestId))
        {
            if (assets.GetEventAssetMapping().EventCurrencyShop is { } shop)
                openDialog.Execute(shop);
            return;
        }

        // Set before the command runs, so that a lock update caused by it already sees the pending
        // answer.
        isAnswerPending = true;
        viewModel.SetGameAction(MergeGameAction.Generator);
        addPlaceholder.Execute(view.ChestId);
        DeductResourcesForChest(view.ChestId);
    }

    private void OnSupplyChestWasUsed(AbstractMergeGeneratorView view)
    {
        viewModel.SetGameAction(MergeGameAction.LuckyDraw);
        openSupplyChest.Execute(view.ChestId);
        DeductResourcesForChest(view.ChestId);
    }

    /// <summary>
    /// Deducts nothing for a chest without a known cost.
    /// </summary>
    private void DeductResourcesForChest(string chestId)
    {
        foreach (var cost in chests.GetChestCost(chestId)?.Costs ?? ResourceCollection.EMPTY_COLLECTION)
            faker.DeductResource(cost);
    }
}
