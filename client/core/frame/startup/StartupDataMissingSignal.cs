namespace Tessary.Client.Core.Frame.Startup;

/// <summary>The start-up request was answered, but with a refusal or with nothing that could be read.</summary>
public sealed class StartupDataMissingSignal : Signal<StartupDataMissingSignal>;
