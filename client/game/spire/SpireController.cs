/*
 * Turns the spire's commands into server requests and hands the replies to the manipulators. The
 * public methods only send; the answers come back through the handlers in SubscribeToBus. Moves
 * that can bring the player further are sent in one batch with requests for the encounters that
 * follow. The active map point decides which encounters those are, and without one, only requests
 * that do not depend on it are sent.
 */
using Tessary.Api;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Spire;

/// <summary>Sends the player's actions in the spire to the server, and stores the server's data about the spire.</summary>
public sealed class SpireController(
    ISpireDataProvider spire, ISpireManipulator manipulator, ISpireRequestsFactory requests,
    IEncountersModelManipulator encounters, SpireDataUpdatedSignal.Trigger dataUpdated,
    SpireMysteryChestsChangedSignal.Trigger chestsChanged) : QuorController
{
    /// <summary>
    /// The reply ends in SetSpireData, whose SpireDataUpdatedSignal lets SpireGameState go on
    /// loading.
    /// </summary>
    public void GetSpireData() => MessageBus.SendBackendMessage(new RequestSpireServiceGetData());

    public void GetSpireStateData() => MessageBus.SendBackendMessage(new RequestSpireStateServiceGetState());

    public void GetEncounterData() => GetEncounterData(BaseRequestCallback.EMPTY_CALLBACK);

    public void GetEncounterData(IRetryableRequestCallback callback)
    {
        // Sends nothing without an active point or when the factory has no request, as at a gate.
        // The callback is not used then.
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

    /// <summary>If the server does not open the chest, its view is notified, so that the player can click it again.</summary>
    public void OpenMysteryChest(int chestLocationId)
    {
        ServerRequest open = new RequestSpireServiceOpenMysteryChest(chestLocationId);
        // Passes the point before the active one, because a mystery chest does not complete the
        // active point. With point 5 active, the factory gets 4 and asks for what lies behind 4,
        // whereas OpenChest would pass 5.
        SendForVerdict(
            spire.GetActiveSpirePoint() is { Id: var point } ? WithEncounters(open, point - 1) : [open],
            isGranted =>
            {
                // A refusal brings no changed chest list, so the manipulator would not fire this
                // signal.
                if (!isGranted)
                    chestsChanged.Fire();
            },
            chestsChanged.Fire);
    }

    public void UpdateArchivePoints() => MessageBus.SendBackendMessage(new RequestSpireServiceGetPointsArchive());

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseSpireServiceGetData>(reply => manipulator.SetSpireData(reply.ResponseData));
        // Carries the same record as the full reply above, so it replaces the stored map in the
        // same way.
        Subscribe<ResponseSpireServiceUpdateMap>(reply => manipulator.SetSpireData(reply.ResponseData));
        Subscribe<ResponseSpireStateServiceUpdateState>(reply =>
        {
            // SetSpireState fires no signal itself. Storing comes first so that listeners of the
            // signal below read the new state.
            manipulator.SetSpireState(reply.ResponseData);
            dataUpdated.Fire();
        });
        Subscribe<ResponseSpireServiceGetEncounter>(reply => encounters.SetSpireEncounterData(reply.ResponseData));
        Subscribe<ResponseSpireServiceGetPointsArchive>(reply => manipulator.SetArchivePoints(reply.ResponseData));
    }

    private void Open(ServerRequest request)
    {
        // Without an active point, neither the gate's request nor the state request below goes
        // out.
        if (spire.GetActiveSpirePoint() is not { Id: var point })
            return;
        MessageBus.SendBackendMessage(
            BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS, WithEncounters(request, point));
        GetSpireStateData();
    }

    // The player's move must come first. It may start a new level with other encounters.
    private ServerRequest[] WithEncounters(ServerRequest move, int pointId) =>
        [move, .. requests.CreateGetEncounterRequests(pointId).AsEnumerable().Reverse()];
}
