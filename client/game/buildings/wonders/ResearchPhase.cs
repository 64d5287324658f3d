using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Wonders;

public interface IResearchPhase : IPhase
{
    int RequiredKnowledgePoints { get; }

    int InvestedKnowledgePoints { get; }

    /// <summary>Negative if more was invested than needed.</summary>
    int MissingKnowledgePoints { get; }

    IReadOnlyList<IResearchContribution> Contributions { get; }

    /// <summary>How many more knowledge points other players may give to the wonder's owner today. Null means no limit.</summary>
    int? KpSpendingLimit { get; }

    /// <summary>Adds points that the server has not confirmed yet.</summary>
    void InvestKnowledgePoints(int kpAmount);
}

/// <summary>The phase in which the wonder's owner and other players invest knowledge points.</summary>
public sealed class ResearchPhase(
    int requiredKnowledgePoints, int investedKnowledgePoints, IReadOnlyList<IResearchContribution> contributions,
    int? kpSpendingLimit, ResourceType? shardResourceType, bool isFavourite) : IResearchPhase
{
    public int RequiredKnowledgePoints => requiredKnowledgePoints;

    public int InvestedKnowledgePoints { get; private set; } = investedKnowledgePoints;

    public int MissingKnowledgePoints => RequiredKnowledgePoints - InvestedKnowledgePoints;

    public IReadOnlyList<IResearchContribution> Contributions => contributions;

    public int? KpSpendingLimit => kpSpendingLimit;

    public ResourceType? ShardResourceType => shardResourceType;

    public bool IsFavourite => isFavourite;

    public PhaseStatus PhaseStatus => MissingKnowledgePoints <= 0 ? PhaseStatus.Complete : PhaseStatus.Progress;

    public string InfoText => this._("AW|You need to invest all required Knowledge Points in the Research tab first.");

    public void InvestKnowledgePoints(int kpAmount) => InvestedKnowledgePoints += kpAmount;
}
