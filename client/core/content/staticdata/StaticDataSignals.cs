namespace Tessary.Client.Core.Content.StaticData;

/// <summary>Static data has been downloaded and applied again. Does not fire after the first download of a login.</summary>
public sealed class StaticDataDownloadedSignal : Signal<StaticDataDownloadedSignal>;
