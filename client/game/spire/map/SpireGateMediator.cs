/*
 * Runs one gate on the map: its pictures, buttons and countdown. Setup stores the config and shows
 * the current state without animation. After that, SpireDataUpdatedSignal brings changes of state,
 * InventoryUpdatedSignal refreshes the buttons, and while the gate is Active a one-second call
 * runs Tick. shownState holds the state on display; the buttons and the countdown depend on it, so
 * it is set before they are updated.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Game.Spire.Chests;

namespace Tessary.Client.Game.Spire.Map;

/// <summary>A gate on the map that the player can open after a waiting time, or at once for diamonds.</summary>
public sealed class SpireGateMediator : SceneObjectWithSignalSubscriber
{
    /// <summary>
    /// From this many seconds down, the buttons for instant opening and time reduction are hidden:
    /// they can show at 11 seconds left, but not at 10.
    /// </summary>
    private const int LastSeconds = 10;

    [Wired] private readonly SpireGateView view = null!;

    [Inject] private readonly ISpireDataProvider spire = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly ISpireSpriteResolver sprites = null!;
    [Inject] private readonly IInventoryDataProvider inventory = null!;
    [Inject] private readonly IPremiumCostsCalculator costs = null!;
    [Inject] private readonly IPremiumHandler premium = null!;
    [Inject] private readonly IMysteryChestReminderHandler reminder = null!;
    [Inject] private readonly SpireGetDataCommand getData = null!;
    [Inject] private readonly SpireOpenGateCommand openGate = null!;
    [Inject] private readonly SpireInstantOpenGateCommand openGateInstantly = null!;
    [Inject] private readonly SpireOpenGateTimeReductionCommand reduceTime = null!;

    private ISpireMapPointConfig? config;
    private SpireGateState shownState;
    private DelayedCall? countdown;

    private int SecondsLeft => spire.GetGateRemainingTime().GetRemainingWholeSeconds();

    public void Setup(ISpireMapPointConfig gateConfig)
    {
        config = gateConfig;
        var layout = settings.GetSpireGateImageData(spire.GetAssetId(), gateConfig.Id);
        if (layout.GateImage != "")
            view.SetGateSprite(sprites.GetGateBase(layout));
        if (layout.CloudImage != "")
            view.SetCloudSprite(sprites.GetGateCloud(layout));
        Node.Position = layout.Position;
        // The price depends on the time left, so Spend gets a function that reads the seconds, not
        // the value at the time of Setup.
        view.SetOnClick(
            () => reminder.Remind(() => openGate.Execute(gateConfig.Id)),
            () =>
                premium.Spend(
                    () => SecondsLeft, costs.GetInstantOpenSpireGateCosts, () => openGateInstantly.Execute(gateConfig.Id)),
            reduceTime.Execute);
        shownState = spire.GetSpireGateState(gateConfig.Id);
        view.ShowState(shownState, isInstant: true);
        UpdateButtons();
        UpdateCountdown();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // Ends the one-second call, which would otherwise go on running Tick for a destroyed gate.
        GameClock.RemoveDelayedCall(countdown);
    }

    [Inject]
    private void Initialize(SpireDataUpdatedSignal dataUpdated, InventoryUpdatedSignal inventoryUpdated)
    {
        Subscribe(dataUpdated, OnDataUpdated);
        Subscribe(inventoryUpdated, UpdateButtons);
    }

    private void OnDataUpdated()
    {
        // The signal can arrive before Setup has stored a config.
        if (config is null)
            return;
        var state = spire.GetSpireGateState(config.Id);
        // Only a change of state starts an animation; otherwise just the buttons and the countdown
        // are refreshed.
        if (state != shownState)
            view.ShowState(state);
        shownState = state;
        UpdateButtons();
        UpdateCountdown();
    }

    private void UpdateButtons() => view.ShowButtons(shownState, inventory.HasTimeReductionItems(), SecondsLeft > LastSeconds);

    private void UpdateCountdown()
    {
        GameClock.RemoveDelayedCall(countdown);
        countdown = null;
        if (shownState != SpireGateState.Active)
            return;
        // Stored before the first Tick, because Tick removes this call if the time is already
        // over.
        countdown = GameClock.OneSecondCall(Tick);
        Tick();
    }

    private void Tick()
    {
        var seconds = SecondsLeft;
        view.SetTime(
            TimeFormatting.GetRunningTimeDisplay(seconds),
            costs.GetInstantOpenSpireGateCosts(seconds).AsFormattedPremiumAmount());
        if (seconds <= LastSeconds)
            UpdateButtons();
        if (!spire.GetGateRemainingTime().IsOver())
            return;
        GameClock.RemoveDelayedCall(countdown);
        // Shows the gate as open at once, before the new data is here. When that data also says
        // Open, OnDataUpdated finds no change and does not repeat the animation.
        shownState = SpireGateState.Open;
        view.ShowState(shownState);
        UpdateButtons();
        getData.Execute();
    }
}
