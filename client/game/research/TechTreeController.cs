/*
 * Carries research between the player and the server in both directions. The command methods
 * adjust the local resources where the cost is known, then send their requests. The answers come
 * back through the subscriptions in SubscribeToBus, which are the only place here where the tree
 * model changes. If a request sent through Send fails, the resources are refreshed, because the
 * local deduction no longer matches the server.
 */
using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Research;

/// <summary>
/// Sends the player's research to the server. Knowledge points and resources are deducted before the server answers.
/// </summary>
public sealed class TechTreeController(
    ITechTreeModelSetters model, IResourcesModelSetters resources, IOwnPlayerModelSetters playerSetters,
    IOwnPlayerModelDataProvider player, IFeatureModelDataProvider features, ResourceRefreshCommand refreshResources)
    : QuorController
{
    public void RequestTechTreeStartup() => MessageBus.SendBackendMessage(new RequestResearchServiceStart());

    public void ResearchTechnology(ITechTreeTechnology technology, int knowledgePoints, IRequestCallback? callback)
    {
        // Deducting first keeps the player from spending the same points again while the request
        // is on its way.
        resources.DeductResource(new Resource(ResourceType.KNOWLEDGE_POINTS, knowledgePoints));
        Send(
            callback, new RequestResearchServiceInvest(technology.Id, knowledgePoints),
            new RequestCityResourcesServiceGetResources());
    }

    /// <summary>
    /// Nothing is deducted here, so the new amounts come only with the resources requested
    /// alongside.
    /// </summary>
    public void InstantResearch(ITechTreeTechnology technology, IRequestCallback? callback) =>
        Send(
            callback, new RequestResearchServiceBuyInstantResearch(technology.Id), new RequestCityResourcesServiceGetResources());

    public void InstantResearchAndPay(ITechTreeTechnology technology, IRequestCallback? callback)
    {
        // The player may own less than the full price, as diamonds cover the rest. With 100
        // required and 60 owned, only the 60 can go.
        resources.DeductOnlyAvailableResources(technology.TechTreeTechnologyConfig.Requirements);
        Send(
            callback, new RequestResearchServiceBuyInstantResearchAndUnlock(technology.Id),
            new RequestCityResourcesServiceGetResources());
    }

    public void PayTechnology(ITechTreeTechnology technology, IRequestCallback? callback)
    {
        // Unlike the instant purchase, this takes the full price, so the caller must check first
        // that the player can afford it.
        resources.DeductResource(technology.TechTreeTechnologyConfig.Requirements);
        Send(callback, new RequestResearchServicePayTechnology(technology.Id));
    }

    /// <summary>
    /// Costs no resources, so it needs neither a deduction nor a refresh on error.
    /// </summary>
    public void UnlockGate(ITechTreeTechnology technology) =>
        MessageBus.SendBackendMessage(new RequestResearchServiceUnlockGate(technology.Id));

    protected override void SubscribeToBus()
    {
        // The start response brings the whole tree and rebuilds it. The responses below bring one
        // technology each and replace only that one. The race is read when the response arrives,
        // so the player's data must be loaded by then.
        Subscribe<ResponseResearchServiceStart>(
            response => model.InitTechnologiesWithFeatureFlags(response.ResponseData, player.Race, features));
        Subscribe<ResponseResearchServiceInvest>(response => Update(response.ResponseData));
        Subscribe<ResponseResearchServiceBuyInstantResearch>(response => Update(response.ResponseData));
        Subscribe<ResponseResearchServiceBuyInstantResearchAndUnlock>(response => Update(response.ResponseData));
        Subscribe<ResponseResearchServicePayTechnology>(response => Update(response.ResponseData));
        Subscribe<ResponseResearchServiceUnlockGate>(response => Update(response.ResponseData));
        // The player's chapter is kept in the player model, not in the tree.
        Subscribe<ResponseCityResearchServiceUpdateTechnologySection>(
            response => playerSetters.SetTechnologySection(response.ResponseData));
    }

    private void Update(TechnologyVO? technology)
    {
        // A response without data leaves the tree as it is.
        if (technology is not null)
            model.UpdateTechnology(technology);
    }

    /// <summary>
    /// The caller's callback may be null, but the requests still get a wrapper so that errors
    /// refresh the resources.
    /// </summary>
    private void Send(IRequestCallback? callback, params ServerRequest[] requests) =>
        MessageBus.SendBackendMessage(new RefreshingCallback(callback, refreshResources), requests);

    private sealed class RefreshingCallback(IRequestCallback? callback, ResourceRefreshCommand refreshResources)
        : BaseRequestCallback(callback)
    {
        public override void OnError(IError error)
        {
            // Runs before the base class handles the error, so the refresh is already under way by
            // then.
            refreshResources.Execute();
            base.OnError(error);
        }
    }
}
