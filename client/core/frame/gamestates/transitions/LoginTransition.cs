namespace Tessary.Client.Core.Frame.GameStates.Transitions;

/// <summary>Shows no loading scene: the login states replace all scenes by themselves.</summary>
public sealed class LoginTransition(IGameState? currentState, IGameState newState) : LoadingTransition("", currentState, newState)
{
    public override IEnumerator Execute()
    {
        yield return UnloadCurrentState();
        yield return LoadNewState();
    }
}
