/*
 * Write access to the current state, separate from the read-only view.
 */
namespace Tessary.Client.Core.Frame.GameStates;

public interface IGameStateModelSetters
{
    void SetGameState(IGameState state);
}
