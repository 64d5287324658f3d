namespace Tessary.Client.Engine.Input;

/// <summary>Receives the arrow keys, Enter and Escape while the control on the same node is selected.</summary>
public interface INavigationHandler
{
    /// <summary>
    /// The player pressed an arrow key or keeps holding it. The direction has length 1 and lies along one axis.
    /// </summary>
    void OnMove(Vector2 direction);

    /// <summary>The player pressed Enter.</summary>
    void OnSubmit();

    /// <summary>
    /// The player pressed Escape. Escape then also closes the window or goes back, unless this method calls
    /// <see cref="InputState.Consume"/>.
    /// </summary>
    void OnCancel();
}
