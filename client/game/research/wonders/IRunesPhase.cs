/*
 * Describes a phase by its inserted runes and the insertion cost.
 */
namespace Tessary.Client.Game.Research.Wonders;

public interface IRunesPhase : IPhase
{
    int RunesMask { get; }

    int InsertionCost { get; }

    int NumInsertedRunes { get; }
}
