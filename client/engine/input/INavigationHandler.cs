namespace Tessary.Client.Engine.Input;

/// <summary>Receives the arrow keys, Enter and Escape while the control on the same node is selected.</summary>
public interface INavigationHandler
{
    /// <summary>An arrow key, as a step of length 1 along one axis. It repeats while held.</summary>
    void OnMove(Vector2 direction);

    /// <summary>The player pressed Enter.</summary>
    void OnSubmit();

    /// <summary>
    /// The player pressed Escape. Unless this method consumes the key, Escape also closes the window or goes back.
    /// </summary>
    void OnCancel();
}
