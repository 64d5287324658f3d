/*
 * Takes in what the server reports about ancient wonders: phases, and contributions to other
 * players' wonders.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Wonders;

public interface IAncientWondersModelSetter
{
    /// <summary>
    /// Null is allowed and adds nothing.
    /// </summary>
    void AddPhases(IEnumerable<AbstractPhaseVO>? phases);

    /// <summary>Only announces them: nothing is kept.</summary>
    void SetContributions(IReadOnlyList<IAwContribution> contributions);
}
