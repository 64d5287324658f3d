/*
 * Two signals without arguments, which LifecycleModule fires on pause, return and quit.
 */
namespace Tessary.Client.Core.Frame.Lifecycle;

public sealed class AppEnteredBackgroundSignal : Signal<AppEnteredBackgroundSignal>;

public sealed class AppEnteredForegroundSignal : Signal<AppEnteredForegroundSignal>;
