namespace Tessary.Client.Engine.Device;

/// <summary>Fired after the scene's components woke and before any of them starts.</summary>
public sealed class SceneLoadedSignal : Signal<SceneLoadedSignal, Scene, SceneLoadMode>;

public sealed class SceneUnloadedSignal : Signal<SceneUnloadedSignal, Scene>;

/// <summary>Also fired in the first frame.</summary>
public sealed class DeviceOrientationChangeSignal : Signal<DeviceOrientationChangeSignal, ScreenOrientation>;

/// <summary>The window has another size. Also fired in the first frame.</summary>
public sealed class DeviceResolutionChangedSignal : Signal<DeviceResolutionChangedSignal>;

/// <summary>Escape went down, and no text field or open list took it.</summary>
public sealed class BackButtonPressedSignal : Signal<BackButtonPressedSignal>;

/// <summary>Escape had nothing to close: the present screen goes back, or asks whether to leave the game.</summary>
public sealed class BackButtonPressedWithoutOpenDialogsSignal : Signal<BackButtonPressedWithoutOpenDialogsSignal>;
