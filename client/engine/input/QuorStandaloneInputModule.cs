namespace Tessary.Client.Engine.Input;

public interface IQuorStandaloneInputModule
{
    /// <summary>
    /// Switched off, only the first finger reaches the UI. Code that switches this off must switch it on again.
    /// </summary>
    bool IsMultitouchEnabled { get; set; }

    /// <summary>Raised when the player presses a button that is interactable.</summary>
    event Action? ButtonPressed;
}

/// <summary>
/// The game's input module: it tells of every button that is pressed, and the keys reach the selected control.
/// </summary>
public sealed class QuorStandaloneInputModule : InputModule, IQuorStandaloneInputModule
{
    private readonly KeyboardNavigation navigation = new();

    public event Action? ButtonPressed;

    protected override void Process()
    {
        base.Process();
        navigation.Process(Stage.Get<EventSystem>().Selected, Stage.Get<InputState>(), Time.Real);
    }

    protected override void OnPressed(PointerEvent pointer)
    {
        if (pointer.Pressed?.Get<Button>() is { IsInteractable: true })
            ButtonPressed?.Invoke();
    }
}
