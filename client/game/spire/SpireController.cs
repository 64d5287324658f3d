using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Rewards.Screens;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Spire;

/// <summary>What the chest of a point held.</summary>
public sealed class SpireRewardScreenInfo(IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string CustomTitle => this._("SPIRE|Ancient Chest");

    public override string CustomHeadline => this._("Congratulations!");

    public override string GetRewardText() => this._("SPIRE|Within this antique chest you find long forgotten treasures.");
}

/// <summary>
/// Carries the player's moves in the spire to the server, each together with the question what waits behind it, and leads back to
/// the city when the spire closes.
/// </summary>
public sealed class SpireController(
    ISpireDataProvider spire,
    ISpireManipulator manipulator,
    ISpireRequestsFactory requests,
    IEncountersModelManipulator encounters,
    IDefaultRewardVOConverter rewards,
    IQuestSpriteResolver portraits,
    IGameStateModelDataProvider gameState,
    IGameStateMachine gameStates,
    ISeasonalEventsModelDataProvider events,
    SeasonalEventStartedSignal eventStarted,
    SeasonalEventFinishedSignal eventFinished,
    SeasonalEventsUpdatedSignal eventsUpdated,
    SpireDataUpdatedSignal.Trigger dataUpdated,
    SpireEventStartedSignal.Trigger spireStarted,
    SpireEventFinishedSignal.Trigger spireFinished,
    SpireMysteryChestsChangedSignal.Trigger chestsChanged,
    OpenDialogCommand openDialog,
    CloseAllDialogsCommand closeAllDialogs,
    OpenGameStateCommand openGameState) : QuorController
{
    private readonly CountDownTimer untilEnd = new();

    public void GetSpireData() => MessageBus.SendBackendMessage(new RequestSpireServiceGetData());

    public void GetSpireStateData() => MessageBus.SendBackendMessage(new RequestSpireStateServiceGetState());

    public void GetEncounterData() => GetEncounterData(BaseRequestCallback.EMPTY_CALLBACK);

    public void GetEncounterData(IRetryableRequestCallback callback)
    {
        if (spire.GetActiveSpirePoint() is { Id: var point } && requests.CreateGetEncounterRequest(point) is { } request)
            MessageBus.SendBackendMessage(callback, request);
    }

    public void OpenChest()
    {
        if (spire.GetActiveSpirePoint() is { Id: var point })
            MessageBus.SendBackendMessage(
                BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS,
                WithEncounters(new RequestSpireServiceOpenChest(point), point));
    }

    public void OpenGate(int pointId) => Open(new RequestSpireServiceOpenGate(pointId));

    public void InstantOpenGate(int pointId) => Open(new RequestSpireServiceInstantOpenGate(pointId));

    /// <summary>A chest that stays closed is told of too, so that it can be clicked again.</summary>
    public void OpenMysteryChest(int chestLocationId)
    {
        ServerRequest open = new RequestSpireServiceOpenMysteryChest(chestLocationId);
        SendForVerdict(
            spire.GetActiveSpirePoint() is { Id: var point } ? WithEncounters(open, point - 1) : [open],
            isGranted =>
            {
                if (!isGranted)
                    chestsChanged.Fire();
            },
            chestsChanged.Fire);
    }

    public void UpdateArchivePoints() => MessageBus.SendBackendMessage(new RequestSpireServiceGetPointsArchive());

    public override void Dispose()
    {
        untilEnd.Stop();
        base.Dispose();
    }

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseSpireServiceGetData>(reply => manipulator.SetSpireData(reply.ResponseData));
        Subscribe<ResponseSpireServiceUpdateMap>(reply => manipulator.SetSpireData(reply.ResponseData));
        Subscribe<ResponseSpireStateServiceUpdateState>(reply =>
        {
            manipulator.SetSpireState(reply.ResponseData);
            dataUpdated.Fire();
        });
        Subscribe<ResponseSpireServiceGetEncounter>(reply => encounters.SetSpireEncounterData(reply.ResponseData));
        Subscribe<ResponseSpireServiceOpenChest>(
            reply => openDialog.Execute(DialogConstants.RewardScreen, new SpireRewardScreenInfo(Convert(reply.ResponseData))));
        Subscribe<ResponseSpireServiceOpenMysteryChest>(reply => openDialog.Execute(
            DialogConstants.RewardScreen,
            new MysteryChestRewardScreenInfo(
                Convert(reply.ResponseData), portraits.GetQuestGiverPortrait(SpireConstants.SPIRE_CHEST_PORTRAIT))));
        Subscribe<ResponseSpireServiceGetPointsArchive>(reply => manipulator.SetArchivePoints(reply.ResponseData));
        Subscribe(eventStarted, OnEventStarted);
        Subscribe(eventFinished, OnEventFinished);
        Subscribe(eventsUpdated, OnEventsUpdated);
    }

    protected override void Invalidate() => untilEnd.Stop();

    private void Open(ServerRequest request)
    {
        if (spire.GetActiveSpirePoint() is not { Id: var point })
            return;
        MessageBus.SendBackendMessage(
            BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS, WithEncounters(request, point));
        GetSpireStateData();
    }

    // The server must have done the move before it can say what waits behind it.
    private ServerRequest[] WithEncounters(ServerRequest move, int pointId) =>
        [move, .. requests.CreateGetEncounterRequests(pointId).AsEnumerable().Reverse()];

    private List<IReward> Convert(List<RewardVO> records) => rewards.ConvertRewards(records);

    private void OnEventStarted(ISeasonalEvent started)
    {
        if (started.Type != SeasonalEventType.SPIRE)
            return;
        GetSpireData();
        spireStarted.Fire();
    }

    private void OnEventFinished(ISeasonalEvent finished)
    {
        if (finished.Type != SeasonalEventType.SPIRE)
            return;
        spireFinished.Fire();
        LeaveSpire();
    }

    private void OnEventsUpdated()
    {
        var running = events.GetActiveSeasonalEventByType(SeasonalEventType.SPIRE);

        // While the computer slept, the spire may have gone, too.
        if (running is not null || !spire.GetSpireState().IsSpireLocked())
            GetSpireStateData();
        if (running is null)
            return;
        manipulator.SetSubType(running.SubType);
        untilEnd.Start(running.RemainingTime, null, LeaveSpire);
    }

    private void LeaveSpire()
    {
        if (gameState.CurrentGameStateId != GameStateId.Spire && !gameStates.IsActiveTransition(GameStateId.Spire))
            return;
        closeAllDialogs.Execute();
        openGameState.Execute(GameStateId.City);
    }
}
