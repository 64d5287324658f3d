using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Wonders.Help;

/// <summary>Holds one other player at a time, for as long as the player is helping.</summary>
public sealed class AWHelpModel(IAWHelpOtherPlayerModel otherPlayer, AWHelpModelPlayerAssignedSignal.Trigger playerAssigned)
    : InvalidatableModel, IAWHelpModelDataProvider, IAWHelpModelManipulator
{
    private bool canHelpOtherPlayer;

    public IAWHelpOtherPlayerModel? GetCurrentPlayer() => canHelpOtherPlayer ? otherPlayer : null;

    public IPhase? GetPhase(ICityEntityConfig config) => GetCurrentPlayer()?.GetPhase(config);

    public void ActivateHelpingOption() => (canHelpOtherPlayer, otherPlayer.IsInitialized) = (true, false);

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
