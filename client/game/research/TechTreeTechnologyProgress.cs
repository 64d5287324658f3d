using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Research;

public sealed record TechTreeTechnologyProgress(string Id, int CurrentKnowledgePoints, bool HasUnlockedGate, bool IsPaid)
{
    /// <summary>A paid technology counts as full, whatever the record says.</summary>
    public TechTreeTechnologyProgress(ResearchTechnologyProgressVO vo, int maxKnowledgePoints)
        : this(vo.tech_id, vo.is_paid ? maxKnowledgePoints : vo.currentSP, vo.gate_unlocked, vo.is_paid)
    {
    }
}
