/*
 * Turns commands into server requests and routes the responses into the models. The three spending
 * methods first apply the expected result locally through FakeDeductResources and then queue their
 * request, so the display need not wait for the server. The other actions change nothing locally
 * and rely on the response. Incoming phases go to the player's own model or to the help model,
 * depending on whose they are. After a soft error the phases are requested again, which replaces
 * predictions that did not come true.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Wonders.Help;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.BasicValues;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>Sends the player's actions on ancient wonders to the server.</summary>
public sealed class AncientWonderController(
    IOwnPlayerModelDataProvider player, IAncientWondersModelSetter model, IAncientWondersModelFaker faker,
    IAncientWondersDataProvider wonders, IResourceModelFaker resources, IBasicValuesModelDataProvider basicValues,
    IAWHelpModelManipulator helpManipulator, IAWHelpModelDataProvider help,
    IFellowshipProgressionDataProvider fellowshipProgression,
    IAwPushingLimitationDataProvider limitation, TechTreeUnlockBuildingSignal buildingUnlocked,
    RequestPhasesSignal.Trigger requestPhases, IDefaultRewardVOConverter rewardConverter) : QuorController
{
    public void SpendKpOnAncientWonder(ICityEntityConfig config, int kpAmount, int playerId, IResearchPhase phase)
    {
        // A knowledge point spent adds one point to the phase, so the same number serves as cost
        // and gain.
        FakeDeductResources(config, phase, kpAmount, ResourceType.KNOWLEDGE_POINTS, kpAmount);
        RequestBatcher.QueueRequest(
            new RequestAncientWonderServiceInvestKnowledgePoints(playerId, config.BaseEntityName, kpAmount));
    }

    public void SpendRuneShardOnAncientWonder(ICityEntityConfig config, int shardAmount, int playerId, IResearchPhase phase)
    {
        // These points only feed the local prediction; the request carries the number of shards,
        // not the points.
        var points = basicValues.GetRuneShardToKpConversionAmount(playerId);
        // Another player's wonder can take only what that player may still receive. If the
        // conversion gives 30 points and the limit is 12, the phase gains 12, while the shards are
        // still deducted in full.
        if (playerId != player.Id)
            points = limitation.CapKpAmountByCredits(points);
        FakeDeductResources(config, phase, shardAmount, phase.ShardResourceType, points);
        RequestBatcher.QueueRequest(new RequestAncientWonderServiceInvestKnowledgePointsBasedOnRuneShards(
            playerId, config.BaseEntityName, shardAmount));
    }

    public void SpendFspFreeKpOnAncientWonder(ICityEntityConfig config, int playerId, IResearchPhase phase)
    {
        var amount = fellowshipProgression.GetAmountOfAvailableFreeKpCappedByCredits();
        // With nothing to spend, neither the local state changes nor a request is sent.
        if (amount <= 0)
            return;
        FakeDeductResources(config, phase, amount, ResourceType.FSP_FREE_KNOWLEDGE_POINTS, amount);
        // The request holds no amount, so the number deducted above is the client's own
        // calculation.
        RequestBatcher.QueueRequest(
            new RequestAncientWonderServiceInvestGuildProgressionFreeKp(playerId, config.BaseEntityName));
    }

    /// <summary>
    /// The answer arrives as ResponseAncientWonderServiceGetPhases and is sorted by owner in
    /// ParsePhases.
    /// </summary>
    public void RequestPhases(int playerId) => MessageBus.SendBackendMessage(new RequestAncientWonderServiceGetPhases(playerId));

    public void InsertRune(ICityEntityConfig config) =>
        MessageBus.SendBackendMessage(new RequestAncientWonderServiceInsertRuneShard(config.BaseEntityName));

    public void UseBrokenShards(ICityEntityConfig config) =>
        MessageBus.SendBackendMessage(new RequestAncientWonderServiceUseBrokenShards(config.BaseEntityName));

    public void PayBrokenShards(ICityEntityConfig config) =>
        MessageBus.SendBackendMessage(new RequestAncientWonderServicePayBrokenShards(config.BaseEntityName));

    public void SetFavouriteAncientWonder(ICityEntityConfig config) => SetFavourite(config, true);

    public void RemoveFavouriteAncientWonder(ICityEntityConfig config) => SetFavourite(config, false);

    public void RequestContributions() => MessageBus.SendBackendMessage(new RequestAncientWonderServiceGetContributions());

    protected override void SubscribeToBus()
    {
        Subscribe(buildingUnlocked, UnlockAncientWonder);
        Subscribe<ResponseAncientWonderServicePhaseUpdated>(response => ParsePhases(response.ResponseData));
        Subscribe<ResponseAncientWonderServiceGetPhases>(response => ParsePhases(response.ResponseData));
        // The request names no player, so the answer is stored as the player's own phases without
        // the owner check of ParsePhases.
        Subscribe<ResponseAncientWonderServiceSetFavourite>(response => model.AddPhases(response.ResponseData));
        Subscribe<ResponseExceptionServiceException>(response =>
        {
            // The check looks only at the kind of error, not at the request that caused it, so a
            // soft error from another feature also triggers a refresh.
            if (response.ResponseData is SoftGameExceptionVO)
                requestPhases.Fire();
        });
        // Missing data becomes an empty list, so the model receives an empty set of contributions
        // and not null.
        Subscribe<ResponseAncientWonderServiceGetContributions>(response => model.SetContributions(
            [.. (response.ResponseData ?? []).Select(vo => new AwContribution(vo, rewardConverter))]));
    }

    private void SetFavourite(ICityEntityConfig config, bool isFavourite) =>
        MessageBus.SendBackendMessage(new RequestAncientWonderServiceSetFavourite(config.BaseEntityName, isFavourite));

    /// <summary>
    /// Applies a spending action before the server confirms it. The amount is what the player pays
    /// and pointsToAdd is what the phase gains; the two differ for rune shards.
    /// </summary>
    private void FakeDeductResources(
        ICityEntityConfig config, IResearchPhase phase, int amount, ResourceType? type, int pointsToAdd)
    {
        // A phase may have no shard resource type. The deduction is then skipped, but the points
        // are still added.
        if (type is not null)
            resources.DeductResource(type, amount);
        // The points also count against the helped player's limit, so that CapKpAmountByCredits
        // works with the lowered value if the player spends again before the server answers.
        if (help.GetCurrentPlayer() is { IsInitialized: true } helped)
            helped.FakeReduceSpendingLimit(pointsToAdd);
        faker.FakeAddKpToResearchPhase(phase, pointsToAdd, config.BaseEntityName);
    }

    // All phases in a list belong to the same player, so checking the first phase is enough.
    private void ParsePhases(List<AbstractPhaseVO>? phases)
    {
        // Stops on a missing list, an empty list or a first entry that is null, since the owner
        // could not be determined.
        if (phases is not [{ } first, ..])
            return;
        if (first.playerId == player.Id)
            model.AddPhases(phases);
        else
            helpManipulator.UpdatePhases(phases);
    }

    private void UnlockAncientWonder(ICityEntityConfig config)
    {
        // The check for an existing phase keeps an unlock signal from overwriting progress that is
        // already known. A wonder without one starts with a default RunesPhase.
        if (config.Type == CityEntityType.ANCIENT_WONDER && wonders.GetPhase(config.BaseEntityName) is null)
            faker.AddPhase(config.BaseEntityName, new RunesPhase());
    }
}
