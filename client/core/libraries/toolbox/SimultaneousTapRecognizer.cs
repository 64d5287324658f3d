namespace Tessary.Client.Core.Libraries.Toolbox;

/// <summary>The gesture that opens the debug console: several fingers at once or, in development builds, a key.</summary>
public sealed class SimultaneousTapRecognizer : Component
{
    private Action? callback;

    public int RequiredTouchCount { get; set; } = 4;

    public Key OpenInEditorKey { get; set; } = Key.K;

    /// <summary>Replaces the listener. It is called in every frame in which the fingers are down.</summary>
    public void AddListener(Action listener) => callback = listener;

    protected override void OnUpdate()
    {
        var input = Stage.Get<InputState>();
        if (input.Touches.Length >= RequiredTouchCount || (BuildDefines.IsDevelopment && input.WasPressed(OpenInEditorKey)))
            callback?.Invoke();
    }
}
