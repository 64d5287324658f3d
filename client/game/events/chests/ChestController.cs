/*
 * Sits between the chest commands, the server and the chest models. Opening a chest changes no
 * model here: it waits for the answer and passes the result on as a signal. Paying in changes
 * progress and resources locally first and then sends the request. Rotation, progress,
 * contributions and unavailable chests arrive through the subscriptions made in SubscribeToBus,
 * which write them to the models.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Events.Chests;

/// <summary>
/// Opens chests, pays into chests that several players fill together, and stores the server's data about chests.
/// </summary>
public sealed class ChestController(
    IDefaultRewardVOConverter converter, IChestsDataManipulator chests, IChestsPayInModelSetter payIns,
    IResourceModelFaker faker, IResourceModelDataProvider resources, ChestOpenedSignal.Trigger opened,
    ChestOpenedAndCollectedSignal.Trigger openedAndCollected, ChestNotOpenedSignal.Trigger notOpened) : QuorController
{
    private static readonly BaseBackendRequestSettings OpenSettings = new(shouldShowLoadingBlocker: true);

    /// <summary>
    /// Both callbacks capture the chest, so the signals carry the config that was asked for and not
    /// data from the response.
    /// </summary>
    public void OpenChest(ChestConfig chest) => Ask(
        new RequestChestsServiceOpenChest(chest.Id),
        response => opened.Fire(chest, converter.ConvertRewards(response.ResponseData)),
        () => notOpened.Fire(chest),
        OpenSettings);

    /// <summary>
    /// The response keeps the chest's own rewards apart from grand prizes, hence the group instead
    /// of a plain list.
    /// </summary>
    public void OpenAndCollectChest(ChestConfig chest, ISeasonalEvent seasonalEvent) => Ask(
        new RequestChestsServiceOpenChestAndCollect(chest.Id, seasonalEvent.EventId),
        response => openedAndCollected.Fire(chest, new ChestRewardGroup(response.ResponseData, converter)),
        () => notOpened.Fire(chest),
        OpenSettings);

    public void PayIntoPayInChest(string chestId, Resource resource)
    {
        // Shows the payment before the server answers. The model caps it at the chest's maximum
        // and ignores a chest whose progress it does not know.
        payIns.UpdatePayInProgress(chestId, resource.Value);
        faker.DeductResource(resource);
        MessageBus.SendBackendMessage(new RequestChestsServicePayIn(chestId, resource.Value));
    }

    public void PayPremiumIntoPayInChest(string chestId, Resource resource, int premiumAmount)
    {
        payIns.UpdatePayInProgress(chestId, resource.Value);
        // Deducts all that the player has of this type, because diamonds cover the rest. With a
        // payment of 100 and a stock of 60, 60 are deducted, while the progress and the request
        // both use 100.
        faker.DeductResource(resources.GetCurrentResource(resource.Type));
        MessageBus.SendBackendMessage(new RequestChestsServicePayInWithPremium(chestId, resource.Value, premiumAmount));
    }

    /// <summary>
    /// The answer is handled in OnGetEventChestRotation.
    /// </summary>
    public void UpdateChestRotation(ISeasonalEvent seasonalEvent) =>
        MessageBus.SendBackendMessage(new RequestChestsServiceGetEventChestRotation(seasonalEvent.EventId));

    protected override void SubscribeToBus()
    {
        // Needs no null check, since the model ignores null.
        Subscribe<ResponseChestsServiceUpdateUnavailableChests>(
            response => chests.SetIdsOfUnavailableChests(response.ResponseData));
        Subscribe<ResponseChestsServiceGetEventChestRotation>(OnGetEventChestRotation);
        Subscribe<ResponseChestsServiceUpdateChestPayInProgress>(response =>
        {
            // Without data, the known progress stays and no signal fires. Select is lazy, so the
            // records are converted while the model loops over them.
            if (response.ResponseData is { } progresses)
                payIns.SetPayInProgresses(progresses.Select(ReadProgress));
        });
        Subscribe<ResponseChestsServiceUpdateChestContributions>(response =>
        {
            // Builds the whole list now, because the model keeps the reference it is given.
            if (response.ResponseData is { } contributions)
                payIns.SetPlayerContributions([.. contributions.Select(ReadContribution)]);
        });
    }

    /// <summary>
    /// A chest may occur only once per player, or ToDictionary throws.
    /// </summary>
    private static ChestPayInPlayerContribution ReadContribution(ChestPayInPlayerContributionVO vo) =>
        new(new BasePlayer(vo.player), vo.contributions.ToDictionary(each => each.chestId, each => each.amount));

    private ChestPayInProgress ReadProgress(ChestPayInProgressVO vo) => new(
        vo.chestId, vo.currentValue, vo.maxValue, converter.ConvertRewards(vo.rewards), new ChestCostConfig(vo.costs));

    private void OnGetEventChestRotation(ResponseChestsServiceGetEventChestRotation response)
    {
        // Null leaves the model untouched. An empty list replaces no event's chests either, but
        // still fires the rotation signal.
        if (response.ResponseData is not { } records)
            return;
        ErrorTracking.Log($"Received chest rotation with {records.Count} items");
        chests.UpdateChestRotation(records.ConvertAll(record => new ChestRotationEntry(record)));
    }
}
