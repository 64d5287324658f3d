/*
 * Combines three sources into one read-only view: the timer and cap from the knowledge point
 * model, the stock from the player's resources, and the boost from the active effects. It stores
 * nothing, so each call returns the current state.
 */
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Research.Knowledge;

/// <summary>Tells how many knowledge points the player has. <see cref="ResourcesUpdateSignal"/> reports changes.</summary>
public interface IKnowledgePointDataProvider : IKnowledgePointModel
{
    bool IsMaximumReached { get; }
    int CurrentKnowledgePoints { get; }
    bool IsKnowledgePointsBoostSpellActive { get; }
}

public sealed class KnowledgePointDataProvider(
    IKnowledgePointModel model, IResourceModel resources, IEffectsModelDataProvider effects) : IKnowledgePointDataProvider
{
    /// <summary>
    /// Also true if the stock exceeds the cap, and while the cap is still 0, since 0 points of 0
    /// count as full.
    /// </summary>
    public bool IsMaximumReached => CurrentKnowledgePoints >= GetKnowledgePointCap();
    public int CurrentKnowledgePoints => resources.GetCurrentResources().GetValueFor(ResourceType.KNOWLEDGE_POINTS);
    public bool IsKnowledgePointsBoostSpellActive => effects.HasEffect(EffectActionName.KNOWLEDGE_BOOST_EFFECT);

    public float GetTimeUntilNextKnowledgePointInSeconds() => model.GetTimeUntilNextKnowledgePointInSeconds();

    public float GetFullKnowledgePointGenerationTimeInSeconds() => model.GetFullKnowledgePointGenerationTimeInSeconds();

    public int GetKnowledgePointCap() => model.GetKnowledgePointCap();
}
