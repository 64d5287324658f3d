/*
 * Runs a visit to a province from entering to leaving. VisitProvince sets the current province,
 * fires the visit signal and requests the encounters; OnGetProvinceInfo stores the answer and
 * announces it through provinceInfoReceived. NegotiateEncounter sends a trade, whose successful
 * answer comes back over the bus and ends in UnlockEncounter. The models are changed before the
 * matching signals fire, because listeners such as ProvinceVisitViewController read them at once.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.WorldMap.Encounters;

/// <summary>Lets the player enter and leave provinces and clear their encounters.</summary>
public sealed class ProvinceVisitController(
    IEncountersModelManipulator encountersManipulator,
    IEncountersModelDataProvider encounters,
    ITournamentProvinceModelSetters tournamentProvince,
    IDefaultRewardVOConverter rewards,
    IResourcesModelSetters resources,
    IFellowshipProgressionDataProvider fellowshipProgression,
    VisitProvinceSignal.Trigger visitProvince,
    LeaveProvinceSignal.Trigger leaveProvince,
    ProvinceInfoReceivedSignal.Trigger provinceInfoReceived,
    ShowEncounterRewardsCommand showEncounterRewards,
    ResourceRefreshCommand refreshResources,
    WorldMapModelUpdateProvinceSignal provinceUpdated,
    TournamentEventEndedSignal tournamentEnded,
    GameStateWillChangeSignal screenWillChange,
    ResourcesUpdateSignal resourcesUpdated) : QuorController
{
    private static readonly BaseBackendRequestSettings InfoSettings = new(shouldShowLoadingBlocker: true);

    /// <summary>
    /// The request whose answer still counts. It is replaced by each new request and set to null
    /// when the game state is about to change, which makes pending answers and failures go
    /// unheeded.
    /// </summary>
    private RequestWorldMapServiceGetProvinceInformation? latest;

    public void VisitProvince(IGoodProvince province)
    {
        // The old visit has to end before the new one starts. In the reverse order, the leave
        // signal would make ProvinceVisitViewController hide the screen of the new province.
        if (encounters.IsVisitingAProvince)
            LeaveProvince();
        encountersManipulator.SetCurrentProvince(province);
        visitProvince.Fire(province);
        RequestProvinceInfo(province.CellPosition);
    }

    public void LeaveProvince()
    {
        // Read before the model is cleared, because the signal still has to name the province that
        // was left.
        var province = encounters.CurrentProvince;
        encountersManipulator.ClearCurrentProvince();
        leaveProvince.Fire(province);
    }

    /// <summary>
    /// Asks for the encounters of a cell. The service's r carries the cell's Q and its q the cell's
    /// R, an order that the negotiation requests and UnlockEncounterResult.ProvincePosition follow
    /// too.
    /// </summary>
    public void RequestProvinceInfo(OffsetCoordinate cell)
    {
        // The player may open another province before the answer arrives. Only the answer to the latest request counts.
        var request = latest = new RequestWorldMapServiceGetProvinceInformation(r: cell.Q, q: cell.R);
        Ask(
            request,
            response =>
            {
                if (request == latest)
                    OnGetProvinceInfo(response.ResponseData, cell);
            },
            () =>
            {
                // A failure ends the visit only if no newer request has been made, so a late error
                // for one province does not throw the player out of the next.
                if (request == latest && encounters.IsVisitingAProvince)
                    LeaveProvince();
            },
            InfoSettings);
    }

    /// <summary>
    /// Marks the encounter as waiting and deducts its costs at once, before the server has
    /// answered. On failure both are taken back: the flag is cleared and the resources are
    /// refreshed. On success the flag is cleared in UnlockEncounter, which the bus subscriptions
    /// reach.
    /// </summary>
    public void NegotiateEncounter(IEncounter encounter, bool isPremium)
    {
        encountersManipulator.SetEncounterIsWaitingForResponse(encounter, true);
        resources.DeductOnlyAvailableResources(encounter.Costs);
        var (column, row) = encounter.CellPosition;
        SendOrTakeBack(
            isPremium
                ? new RequestUnlockEncounterServiceUnlockEncounterByTradingUsingPremium(r: column, q: row, encounter.Index)
                : new RequestUnlockEncounterServiceUnlockEncounterByTrading(r: column, q: row, encounter.Index),
            () =>
            {
                encountersManipulator.SetEncounterIsWaitingForResponse(encounter, false);
                refreshResources.Execute();
            });
    }

    /// <summary>
    /// Applies a successful answer. The encounter is solved and the province's count raised before
    /// the rewards are shown, because ProvinceVisitViewController checks whether the current
    /// province is completed when the rewards are through.
    /// </summary>
    public void UnlockEncounter(UnlockEncounterResult result)
    {
        encountersManipulator.SolveEncounter(result.ProvincePosition, result.EncounterIndex);

        // A map update may have arrived before this answer, so that the province already counts as completed.
        if (encounters.GetProvinceForEncounterResult(result) is { IsCompleted: false } province)
            province.NumberOfCompletedEncounters++;
        // Clears the flag that NegotiateEncounter set, so that the encounter can be clicked again.
        encountersManipulator.SetEncounterIsWaitingForResponse(result.ProvincePosition, result.EncounterIndex, false);
        encountersManipulator.UpdateEncounterPremiumCost(result);
        showEncounterRewards.Execute(result);
    }

    protected override void SubscribeToBus()
    {
        // Both kinds of trade return the same data and are handled alike.
        Subscribe<ResponseUnlockEncounterServiceUnlockEncounterByTrading>(response => Unlock(response.ResponseData));
        Subscribe<ResponseUnlockEncounterServiceUnlockEncounterByTradingUsingPremium>(response => Unlock(response.ResponseData));
        Subscribe(provinceUpdated, OnProvinceUpdated);
        Subscribe(tournamentEnded, OnTournamentEnded);

        // Ignores an answer that arrives after the player has left the map. It could open a tournament province's window over the
        // next screen.
        Subscribe(screenWillChange, _ => latest = null);
        Subscribe(resourcesUpdated, _ =>
        {
            if (encounters.IsVisitingAProvince)
                encountersManipulator.RenewPremiumCosts();
        });
    }

    private void OnGetProvinceInfo(ProvinceEncountersVO info, OffsetCoordinate cell)
    {
        // Ends the visit before anything is stored, so the encounters model keeps no data of this
        // answer and provinceInfoReceived does not fire.
        if (fellowshipProgression.CanContributeToTournamentProgress && info.encounterRewards is null)
        {
            LeaveProvince();
            return;
        }

        // The encounters and the tournament data must be stored before the signal below. Its
        // listener opens a dialog with the first encounter straight away, and the dialog's content
        // reads the rewards from the tournament model.
        encountersManipulator.SetProvinceEncounters(info, cell);
        if (info is TournamentProvinceEncountersVO tournament)
            tournamentProvince.SetData(rewards.ConvertRewards(tournament.provinceRewards), tournament.playerSquadSize);
        provinceInfoReceived.Fire(info is TournamentProvinceEncountersVO ? EncounterType.TOURNAMENT : EncounterType.DEFAULT);
    }

    private void Unlock(UnlockEncounterResultVO vo) => UnlockEncounter(new UnlockEncounterResult(vo, rewards));

    /// <summary>
    /// Swaps in the updated object for the province being visited, so that later reads of
    /// CurrentProvince see its new state. The runtime type is compared as well as the cell, so a
    /// different kind of province at the same position does not take its place.
    /// </summary>
    private void OnProvinceUpdated(IWorldMapProvince province)
    {
        if (province is IGoodProvince good && encounters.CurrentProvince is { } current && good.GetType() == current.GetType()
            && good.CellPosition == current.CellPosition)
            encountersManipulator.SetCurrentProvince(good);
    }

    private void OnTournamentEnded()
    {
        // Without a current province the comparison with null is false, and nothing is left.
        if (encounters.CurrentProvince?.Group == ProvinceGroup.TOURNAMENTS)
            LeaveProvince();
    }
}
