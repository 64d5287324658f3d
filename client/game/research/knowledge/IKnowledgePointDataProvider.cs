namespace Tessary.Client.Game.Research.Knowledge;

/// <summary>The stock is an ordinary resource: its changes come with <see cref="ResourcesUpdateSignal"/>.</summary>
public interface IKnowledgePointDataProvider : IKnowledgePointModel
{
    bool IsMaximumReached { get; }
    int CurrentKnowledgePoints { get; }
    bool IsKnowledgePointsBoostSpellActive { get; }
}
