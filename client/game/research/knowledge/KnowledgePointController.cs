using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Research.Knowledge;

/// <summary>Counts down to the next knowledge point, and adds that point without waiting for the server.</summary>
public sealed class KnowledgePointController(
    IResourcesModelSetters resources,
    IKnowledgePointDataProvider knowledge,
    IKnowledgePointModelSetters model,
    DoubleKnowledgePointsCastedSignal.Trigger capRaised,
    ResourceRefreshCommand refresh,
    EffectExpiredSignal effectExpired,
    GameStateChangedSignal stateChanged) : QuorController
{
    private const float RefreshDelay = 0.5f;

    private DelayedCall? countdown;

    protected override void SubscribeToBus()
    {
        Subscribe(effectExpired, OnEffectExpired);
        Subscribe(stateChanged, OnStateChanged);
        Subscribe<ResponseCityResourcesServiceGetResources>(reply => Update(reply.ResponseData?.strategy_points));
        Subscribe<ResponseStartupServiceGetData>(reply => Initialize(reply.ResponseData?.resources?.strategy_points));
    }

    protected override void Invalidate()
    {
        GameClock.RemoveDelayedCall(countdown);
        countdown = null;
    }

    private void Initialize(StrategyPointsVO? points)
    {
        model.InitNextKnowledgePointTime(points?.producingTime ?? 0);
        Update(points);
    }

    // Updates the number of points last. Subscribers to that change also read the limit and the countdown.
    private void Update(StrategyPointsVO? points)
    {
        if (points is null)
            return;

        var oldCap = knowledge.GetKnowledgePointCap();
        model.UpdateKnowledgePointCap(points.maxSP);
        model.UpdateKnowledgePointGenerationTime(points.producingTime);
        if (points.currentSP < points.maxSP)
            model.UpdateNextKnowledgePointTime(points.nextSpIn);
        if (points.currentSP != knowledge.CurrentKnowledgePoints)
            SetStock(points.currentSP);
        if (oldCap > 0 && oldCap < points.maxSP)
            capRaised.Fire();
    }

    private void OnStateChanged(GameStateId state)
    {
        if (state == GameStateId.Startup)
            countdown ??= GameClock.OneSecondCall(CheckForUpdate);
    }

    private void CheckForUpdate()
    {
        // While the player has the maximum of points, restarts the countdown every second, so that it is full when points are
        // spent.
        if (knowledge.IsMaximumReached)
            model.UpdateNextKnowledgePointTime(knowledge.GetFullKnowledgePointGenerationTimeInSeconds());
        if (knowledge.IsMaximumReached || knowledge.GetTimeUntilNextKnowledgePointInSeconds() > 0)
            return;

        // Restarts the countdown before the server has answered. Otherwise, each second until then would add another point.
        model.UpdateNextKnowledgePointTime(knowledge.GetFullKnowledgePointGenerationTimeInSeconds());
        SetStock(knowledge.CurrentKnowledgePoints + 1);
        GameClock.DelayCall(refresh.Execute, RefreshDelay);
    }

    private void OnEffectExpired(IEffect effect)
    {
        if (effect.Config.EffectName == EffectActionName.KNOWLEDGE_BOOST_EFFECT)
            refresh.Execute();
    }

    private void SetStock(int points) => resources.UpdateResource(new Resource(ResourceType.KNOWLEDGE_POINTS, points));
}
