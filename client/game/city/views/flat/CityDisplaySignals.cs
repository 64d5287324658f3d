namespace Tessary.Client.Game.City.Views.Flat;

/// <summary>The full or the flat view was chosen. The signal is fired even if that view was already shown.</summary>
public sealed class CityDisplayChangedSignal : Signal<CityDisplayChangedSignal>;

/// <summary>The display is set for the first time since the login, so the flat views are needed.</summary>
public sealed class InitializedFlatViewModeSignal : Signal<InitializedFlatViewModeSignal>;

public sealed class CreatedFlatViewModeViewsSignal : Signal<CreatedFlatViewModeViewsSignal>;
