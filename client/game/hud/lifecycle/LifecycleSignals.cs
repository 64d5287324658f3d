/*
 * Announce, without data, that the app went to background or foreground.
 */
namespace Tessary.Client.Game.Hud.Lifecycle;

public sealed class AppEnteredBackgroundSignal : Signal<AppEnteredBackgroundSignal>;

public sealed class AppEnteredForegroundSignal : Signal<AppEnteredForegroundSignal>;
