namespace Tessary.Client.Engine.Device;

/// <summary>
/// Fired after the <c>OnWake</c> hooks of the scene's components have run, and before their <c>OnStart</c> hooks.
/// </summary>
public sealed class SceneLoadedSignal : Signal<SceneLoadedSignal, Scene, SceneLoadMode>;

public sealed class SceneUnloadedSignal : Signal<SceneUnloadedSignal, Scene>;

/// <summary>Fired when the window's orientation has changed, and also in the first frame.</summary>
public sealed class DeviceOrientationChangeSignal : Signal<DeviceOrientationChangeSignal, ScreenOrientation>;

/// <summary>Fired when the window's size has changed, and also in the first frame.</summary>
public sealed class DeviceResolutionChangedSignal : Signal<DeviceResolutionChangedSignal>;

/// <summary>The player pressed Escape, and no text field or open drop-down list has used the key.</summary>
public sealed class BackButtonPressedSignal : Signal<BackButtonPressedSignal>;

/// <summary>
/// The player pressed Escape while there was nothing to close. The present screen now goes back, or asks whether to leave the
/// game.
/// </summary>
public sealed class BackButtonPressedWithoutOpenDialogsSignal : Signal<BackButtonPressedWithoutOpenDialogsSignal>;
