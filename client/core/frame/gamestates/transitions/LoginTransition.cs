namespace Tessary.Client.Core.Frame.GameStates.Transitions;

/// <summary>
/// Opens a login state without a loading scene, because login states replace all scenes themselves. During the
/// transition, the old scenes stay visible but ignore all input, because the logout has cleared their data.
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
