namespace Tessary.Client.Game.Research.Knowledge;

public interface IKnowledgePointModel
{
    /// <summary>0 or less once it is due. Means nothing while the cap is reached.</summary>
    float GetTimeUntilNextKnowledgePointInSeconds();

    float GetFullKnowledgePointGenerationTimeInSeconds();
    int GetKnowledgePointCap();
}
