namespace Tessary.Client.Core.Frame.Memory;

/// <summary>The device is short of memory. Caches should release everything that they can load again.</summary>
public sealed class LowMemorySignal : Signal<LowMemorySignal>;
