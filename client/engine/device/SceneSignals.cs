namespace Tessary.Client.Engine.Device;

/// <summary>Fired after the scene's components woke and before any of them starts.</summary>
public sealed class SceneLoadedSignal : Signal<SceneLoadedSignal, Scene, SceneLoadMode>;

public sealed class SceneUnloadedSignal : Signal<SceneUnloadedSignal, Scene>;
