namespace Tessary.Client.Core.Content.StaticData;

/// <summary>
/// Static data has been downloaded and applied again during a session. Does not fire for the download at the login.
/// </summary>
public sealed class StaticDataDownloadedSignal : Signal<StaticDataDownloadedSignal>;
