namespace Tessary.Client.Core.Frame.LoadingScreen;

/// <summary>A stage of getting into the city was reached.</summary>
public sealed class CityLoadingStateChangedSignal : Signal<CityLoadingStateChangedSignal, CityLoadingState?>;

/// <summary>The city's scenes are all loaded; true the first time since the login.</summary>
public sealed class CityScenesLoadingFinishedSignal : Signal<CityScenesLoadingFinishedSignal, bool>;
