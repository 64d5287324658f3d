/*
 * Declares two signals without payload, one for each direction of the app's switch.
 */
namespace Tessary.Client.Game.Lifecycle;

public sealed class AppEnteredBackgroundSignal : Signal<AppEnteredBackgroundSignal>;

public sealed class AppEnteredForegroundSignal : Signal<AppEnteredForegroundSignal>;
