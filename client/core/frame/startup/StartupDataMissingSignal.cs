namespace Tessary.Client.Core.Frame.Startup;

/// <summary>The server has refused the request for start-up data, or has answered without readable data.</summary>
public sealed class StartupDataMissingSignal : Signal<StartupDataMissingSignal>;
