/*
 * Sends the player's negotiation actions to the server and takes in the replies. Submitting,
 * loading and buying a turn all answer with the full negotiation, which Apply writes into the
 * model. Nothing is changed in the model before a reply arrives; the windows follow the model's
 * signals.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;

namespace Tessary.Client.Game.Spire.Negotiation;

public sealed class DiplomacyController(
    IDiplomacyDataProvider diplomacy, IDiplomacyManipulator manipulator, ICurrentDiplomacySelectionsDataProvider selections,
    ICurrentDiplomacySelectionsManipulator selectionsManipulator, ClearRunningDiplomacyCommand clearRunningDiplomacy)
    : QuorController
{
    private static readonly BaseBackendRequestSettings Settings = BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS;

    public void GetDiplomacyData(int pointId) =>
        MessageBus.SendBackendMessage(Settings, new RequestSpireDiplomacyServiceGetData(pointId));

    public void SubmitSpireDiplomacyTurn(int pointId)
    {
        // Offers come in the order of choice, so each one carries the slot of its spirit.
        List<SpireDiplomacyChosenOptionVO> offers =
        [
            .. selections.GetWholeSelection().Select(selection => new SpireDiplomacyChosenOptionVO
            {
                slot = selection.FrameIndex, goodId = selection.SelectedResource.Type.GetName(),
            }),
        ];
        MessageBus.SendBackendMessage(
            Settings,
            new RequestSpireDiplomacyServiceSubmit(pointId, offers, diplomacy.CurrentSpireDiplomacyData?.CurrentTurn ?? 0));
    }

    public void BuyExtraTurn(int pointId, int boughtTurn) =>
        MessageBus.SendBackendMessage(Settings, new RequestSpireDiplomacyServiceBuyExtraTurn(pointId, boughtTurn));

    public void CancelDiplomacy(int pointId)
    {
        clearRunningDiplomacy.Execute();
        // The cancel goes first, so that the encounter and the negotiation requested after it
        // reflect the cancelled state.
        MessageBus.SendBackendMessage(
            Settings, new RequestSpireDiplomacyServiceCancel(pointId), new RequestSpireServiceGetEncounter(pointId),
            new RequestSpireDiplomacyServiceGetData(pointId));
    }

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseSpireDiplomacyServiceSubmit>(reply => Apply(reply.ResponseData));
        Subscribe<ResponseSpireDiplomacyServiceGetData>(reply => Apply(reply.ResponseData));
        Subscribe<ResponseSpireDiplomacyServiceBuyExtraTurn>(reply => Apply(reply.ResponseData));
    }

    private void Apply(SpireDiplomacyVO vo)
    {
        // Must come before the model changes. Listeners to the new data look for the next spirit
        // without a good, and old choices would make them skip spirits.
        selectionsManipulator.ClearSelections();
        manipulator.SetCurrentSpireDiplomacyTurn(vo);
        // A won negotiation cannot be continued, so the player must not be asked about it.
        if (diplomacy.CurrentSpireDiplomacyData?.State == DiplomacyState.Won)
            clearRunningDiplomacy.Execute();
    }
}
