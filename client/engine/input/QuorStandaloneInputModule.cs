namespace Tessary.Client.Engine.Input;

public interface IQuorStandaloneInputModule
{
    /// <summary>
    /// If this is false, only the first finger can press UI elements. Code that sets this to false must set it to true again.
    /// </summary>
    bool IsMultitouchEnabled { get; set; }

    /// <summary>Raised when the player presses a button that is interactable.</summary>
    event Action? ButtonPressed;
}

/// <summary>The game's input module. It also reports every press on a button, and passes keys to the selected control.</summary>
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
