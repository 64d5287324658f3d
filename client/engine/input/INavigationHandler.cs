namespace Tessary.Client.Engine.Input;

/// <summary>Beside a control, hears the keys while that control is selected.</summary>
public interface INavigationHandler
{
    /// <summary>An arrow key, as a step of length 1 along one axis. It repeats while held.</summary>
    void OnMove(Vector2 direction);

    /// <summary>Enter.</summary>
    void OnSubmit();

    /// <summary>Escape; the back key acts as well unless this consumes it.</summary>
    void OnCancel();
}
