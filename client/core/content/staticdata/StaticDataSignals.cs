namespace Tessary.Client.Core.Content.StaticData;

/// <summary>A re-download has been applied. The first load of a login does not fire it.</summary>
public sealed class StaticDataDownloadedSignal : Signal<StaticDataDownloadedSignal>;
