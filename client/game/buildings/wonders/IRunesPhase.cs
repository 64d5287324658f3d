/*
 * Describes the phase in which a wonder's runes are inserted.
 */
namespace Tessary.Client.Game.Buildings.Wonders;

public interface IRunesPhase : IPhase
{
    /// <summary>
    /// Each set bit stands for one inserted rune.
    /// </summary>
    int RunesMask { get; }

    int InsertionCost { get; }

    /// <summary>
    /// The number of set bits in RunesMask: a mask of 5, binary 101, gives 2.
    /// </summary>
    int NumInsertedRunes { get; }
}
