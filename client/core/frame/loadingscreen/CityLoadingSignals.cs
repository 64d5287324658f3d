namespace Tessary.Client.Core.Frame.LoadingScreen;

/// <summary>The loading of the city has reached another stage.</summary>
public sealed class CityLoadingStateChangedSignal : Signal<CityLoadingStateChangedSignal, CityLoadingState?>;

/// <summary>All scenes of the city are loaded. The argument tells whether this is the first time since the login.</summary>
public sealed class CityScenesLoadingFinishedSignal : Signal<CityScenesLoadingFinishedSignal, bool>;
