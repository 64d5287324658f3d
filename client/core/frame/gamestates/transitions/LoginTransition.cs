namespace Tessary.Client.Core.Frame.GameStates.Transitions;

/// <summary>
/// Shows no loading scene: the login states replace all scenes by themselves. Until then the old ones stay in sight, deaf to the
/// user, since what they show was forgotten with the logout.
/// </summary>
public sealed class LoginTransition(IGameState? currentState, IGameState newState) : LoadingTransition("", currentState, newState)
{
    public override IEnumerator Execute()
    {
        var events = Stage.Current.Get<EventSystem>();
        events.Enabled = false;
        try
        {
            yield return UnloadCurrentState();
            yield return LoadNewState();
        }
        finally
        {
            events.Enabled = true;
        }
    }
}
