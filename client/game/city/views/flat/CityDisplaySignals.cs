namespace Tessary.Client.Game.City.Views.Flat;

/// <summary>The full or the flat view was chosen. The signal is fired even if that view was already shown.</summary>
public sealed class CityDisplayChangedSignal : Signal<CityDisplayChangedSignal>;

/// <summary>
/// The player has switched to the flat view for the first time since the login. The buildings' flat views must be created now.
/// </summary>
public sealed class InitializedFlatViewModeSignal : Signal<InitializedFlatViewModeSignal>;

public sealed class CreatedFlatViewModeViewsSignal : Signal<CreatedFlatViewModeViewsSignal>;
