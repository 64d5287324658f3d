using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.Lifecycle;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.InstantItems;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Shows the orders in a building's queue. A button finishes the current order for diamonds.</summary>
public abstract class BaseProductionQueueView : BaseCityEntityDialogComponent, IRequestCallback
{
    [Wired] private readonly QueueSlotView[] slots = [];
    [Wired] private readonly ButtonComponent instantFinishButton = null!;
    [Wired] private readonly Button reduceTimeButton = null!;
    [Wired] private readonly ProgressBar progressBar = null!;
    [Wired] private readonly DesaturateShaderGroup progressGreying = null!;
    [Wired] private readonly Node runningInfo = null!, emptyInfo = null!;
    [Wired] private readonly Text timer = null!, queueHeadline = null!;
    [Wired] private readonly BlockingSpinner loadingBlocker = null!;

    [Inject] private readonly CityProductionCancelProductionCommand cancelProduction = null!;
    [Inject] private readonly CityFinishProductionCommand instantFinishProduction = null!;
    [Inject] private readonly GetProductionQueueCommand getProductionQueue = null!;
    [Inject] private readonly IPremiumHandler premiumHandler = null!;
    [Inject] private readonly ICityModelDataProvider city = null!;
    [Inject] private readonly ITimeReductionDataProvider timeReduction = null!;
    [Inject] private readonly OpenTimeReductionWindowForQueuedProductionCommand openTimeReduction = null!;

    private IProductionQueue productionQueue = null!;

    [field: Inject]
    protected IProductionQueueDataProvider Queues { get; private set; } = null!;

    [field: Inject]
    protected IPremiumCostsCalculator PremiumCalculator { get; private set; } = null!;

    private string? QueueId => CityEntity.CityEntityConfig.Production.QueueId;

    public void OnSuccess() => loadingBlocker.Hide();

    public void OnError(IError error) => loadingBlocker.Hide();

    protected override void OnWake()
    {
        base.OnWake();
        reduceTimeButton.Clicked += () => openTimeReduction.Execute(CityEntity);
    }

    protected abstract Sprite? GetSpriteForSlot(IProductionQueueSlot slot);

    protected abstract int GetInstantFinishCosts(int remainingSeconds);

    protected abstract int GetInitialProductionTimeForSlot(IProductionQueueSlot slot);

    protected override void Init()
    {
        StopTicking();
        queueHeadline.Text = CityEntity.CityEntityConfig.Production.QueueTitle ?? this._("MOBILE_137|Production Queue");
        if (Queues.GetProductionQueue(CityEntity) is not { } queue)
        {
            loadingBlocker.Show();
            RequestQueue();
            return;
        }
        productionQueue = queue;
        loadingBlocker.Hide();
        ShowSlots();
        ShowActiveSlot();
    }

    [Inject]
    private void Listen(ProductionQueueUpdatedSignal queueUpdated, AppEnteredForegroundSignal enteredForeground)
    {
        Subscribe(queueUpdated, queueId =>
        {
            if (IsLive && queueId == QueueId)
                Init();
        });
        Subscribe(enteredForeground, () =>
        {
            if (IsLive)
                RequestQueue();
        });
    }

    private void RequestQueue() => getProductionQueue.Execute(QueueId);

    private void ShowSlots()
    {
        foreach (var (index, view) in slots.Index())
        {
            var isLocked = index >= productionQueue.UnlockedSlots;
            if (!isLocked && productionQueue.Slots.ElementAtOrDefault(index) is { } slot)
                view.SetSlot(slot, GetSpriteForSlot(slot), CityEntity, () => CancelProduction(index));
            else
                view.SetEmpty(isLocked);
        }
    }

    private void ShowActiveSlot()
    {
        var active = productionQueue.IsProducing ? productionQueue.ActiveSlot : null;
        runningInfo.SetActive(active is not null);
        emptyInfo.SetActive(active is null);
        if (active is null)
            return;
        Topic.Set(instantFinishButton.Node, active);
        instantFinishButton.OverwriteOnClickListener(InstantFinish);
        instantFinishButton.SetButtonActive(CityEntity.IsConnected);
        progressGreying.Desaturate(!CityEntity.IsConnected);
        progressBar.MaxValue = GetInitialProductionTimeForSlot(active);
        StartTicking(UpdateTimer);
    }

    // Production pauses while no street connects the building.
    private int SecondsLeft(int asReported) =>
        CityEntity.IsConnected ? Math.Max(0, asReported - productionQueue.TimePassedSinceLastUpdate) : asReported;

    private void UpdateTimer()
    {
        var left = SecondsLeft(productionQueue.ActiveSlotRemainingTime);
        instantFinishButton.SetText(GetInstantFinishCosts(left).AsFormattedPremiumAmount());
        timer.Text = TimeFormatting.GetRunningTimeDisplay(SecondsLeft(productionQueue.TotalRemainingTime));
        progressBar.Value = progressBar.MaxValue - left;
        reduceTimeButton.Node.SetActive(
            CityEntity.IsConnected && timeReduction.IsTimeReductionUsable(RemainingTime.CreateRemainingTimeFor(left)));
        if (CityEntity.IsConnected && left < QueueSlotView.LastSeconds)
        {
            // The server may have ended the order already. Then a request for one order would reach the next one.
            instantFinishButton.SetButtonActive(false);
            Array.ForEach(slots, slot => slot.DisableCancel());
        }

        if (left > 0)
            return;
        StopTicking();
        RequestQueue();
    }

    // The server expects the position in the queue. `IProductionQueueSlot.Order` may be outdated, because the positions change
    // whenever a production has ended.
    private void CancelProduction(int place)
    {
        if (productionQueue.GetSlot(place) is not { } slot || city.GetEntityById(slot.ProducingEntityId) is not { } producer)
            return;
        loadingBlocker.Show();
        cancelProduction.Execute(producer, place, this);
    }

    private void InstantFinish()
    {
        if (productionQueue is not { IsProducing: true, ActiveSlot: { } slot })
            return;
        var endsAt = GameClock.TimeSinceStart + SecondsLeft(productionQueue.ActiveSlotRemainingTime);
        premiumHandler.Spend(SecondsToSave, GetInstantFinishCosts, () =>
        {
            if (SecondsToSave() == 0 || city.GetEntityById(slot.ProducingEntityId) is not { } producer)
                return;
            loadingBlocker.Show();
            instantFinishProduction.Execute(producer, this);
        });

        // In the last seconds, the request might finish the next order, which has another price.
        int SecondsToSave() => endsAt - GameClock.TimeSinceStart is >= QueueSlotView.LastSeconds and var left ? left : 0;
    }
}
