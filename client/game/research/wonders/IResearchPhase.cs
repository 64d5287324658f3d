/*
 * Describes a phase measured by knowledge points invested against those required.
 */
namespace Tessary.Client.Game.Research.Wonders;

public interface IResearchPhase : IPhase
{
    int RequiredKnowledgePoints { get; }

    int InvestedKnowledgePoints { get; }
}
