namespace Tessary.Client.Core.Libraries.Toolbox;

/// <summary>
/// Recognises the gesture that opens the debug console: several fingers on the screen or, in development builds, a key.
/// </summary>
public sealed class SimultaneousTapRecognizer : Component
{
    private Action? callback;

    public int RequiredTouchCount { get; set; } = 4;

    public Key OpenInEditorKey { get; set; } = Key.K;

    /// <summary>Replaces the listener, which is called in every frame in which the gesture is recognised.</summary>
    public void AddListener(Action listener) => callback = listener;

    protected override void OnUpdate()
    {
        var input = Stage.Get<InputState>();
        if (input.Touches.Length >= RequiredTouchCount || (BuildDefines.IsDevelopment && input.WasPressed(OpenInEditorKey)))
            callback?.Invoke();
    }
}
