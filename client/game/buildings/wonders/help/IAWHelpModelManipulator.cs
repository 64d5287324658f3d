using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Wonders.Help;

public interface IAWHelpModelManipulator
{
    /// <summary>Begins to help and opens the window.</summary>
    void EnableHelpingOption();

    void DisableHelpingOption();

    void UpdatePhases(IEnumerable<AbstractPhaseVO>? phases);

    /// <summary>Begins to help without opening the window.</summary>
    void ActivateHelpingOption();
}
