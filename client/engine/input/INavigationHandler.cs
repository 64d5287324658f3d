namespace Tessary.Client.Engine.Input;

/// <summary>Receives the keys while the control on the same node is selected.</summary>
public interface INavigationHandler
{
    /// <summary>An arrow key, as a step of length 1 along one axis. It repeats while held.</summary>
    void OnMove(Vector2 direction);

    /// <summary>Enter.</summary>
    void OnSubmit();

    /// <summary>Escape; the back key acts as well unless this consumes it.</summary>
    void OnCancel();
}
