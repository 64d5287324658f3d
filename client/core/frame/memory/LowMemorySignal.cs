namespace Tessary.Client.Core.Frame.Memory;

/// <summary>Caches should let go of what they can load again.</summary>
public sealed class LowMemorySignal : Signal<LowMemorySignal>;
