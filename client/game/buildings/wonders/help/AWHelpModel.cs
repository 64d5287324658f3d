using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Wonders.Help;

public interface IAWHelpModelManipulator
{
    /// <summary>Starts helping another player with wonders, and opens a window for it.</summary>
    void EnableHelpingOption();

    void DisableHelpingOption();

    void UpdatePhases(IEnumerable<AbstractPhaseVO>? phases);

    /// <summary>Like <see cref="EnableHelpingOption"/>, but opens no window.</summary>
    void ActivateHelpingOption();
}

/// <summary>Knows whether another player is being helped with wonders, and holds the data of that player.</summary>
public sealed class AWHelpModel(IAWHelpOtherPlayerModel otherPlayer, AWHelpModelPlayerAssignedSignal.Trigger playerAssigned)
    : InvalidatableModel, IAWHelpModelDataProvider, IAWHelpModelManipulator
{
    private bool canHelpOtherPlayer;

    public IAWHelpOtherPlayerModel? GetCurrentPlayer() => canHelpOtherPlayer ? otherPlayer : null;

    public IPhase? GetPhase(ICityEntityConfig config) => GetCurrentPlayer()?.GetPhase(config);

    public void ActivateHelpingOption()
    {
        canHelpOtherPlayer = true;
        otherPlayer.IsInitialized = false;
    }

    public void EnableHelpingOption()
    {
        ActivateHelpingOption();
        playerAssigned.Fire();
    }

    public void DisableHelpingOption()
    {
        if (canHelpOtherPlayer)
            otherPlayer.Invalidate();
        canHelpOtherPlayer = false;
    }

    public void UpdatePhases(IEnumerable<AbstractPhaseVO>? phases) => GetCurrentPlayer()?.UpdatePhases(phases);

    public override void Invalidate() => DisableHelpingOption();
}
