namespace Tessary.Client.Game.Buildings.Wonders;

public interface IResearchPhase : IPhase
{
    int RequiredKnowledgePoints { get; }

    int InvestedKnowledgePoints { get; }

    /// <summary>Negative if more was invested than needed.</summary>
    int MissingKnowledgePoints { get; }

    IReadOnlyList<IResearchContribution> Contributions { get; }

    /// <summary>How many more its owner may be given today; none without a limit.</summary>
    int? KpSpendingLimit { get; }

    /// <summary>Adds points that the server has not confirmed yet.</summary>
    void InvestKnowledgePoints(int kpAmount);
}
