namespace Tessary.Client.Game.City.Views.Flat;

/// <summary>The display was set to the full or the flat view, changed or not.</summary>
public sealed class CityDisplayChangedSignal : Signal<CityDisplayChangedSignal>;

/// <summary>The display is set for the first time since the login, so the flat views are needed.</summary>
public sealed class InitializedFlatViewModeSignal : Signal<InitializedFlatViewModeSignal>;

public sealed class CreatedFlatViewModeViewsSignal : Signal<CreatedFlatViewModeViewsSignal>;
