/*
 * Carries no data; LoadingHintsModel fires it after replacing its hints.
 */
namespace Tessary.Client.Core.Frame.LoadingScreen;

public sealed class LoadingHintsLoadedSignal : Signal<LoadingHintsLoadedSignal>;
