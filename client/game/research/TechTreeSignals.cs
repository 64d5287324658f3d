namespace Tessary.Client.Game.Research;

public sealed class TechTreeScrollViewInitializedSignal : Signal<TechTreeScrollViewInitializedSignal>;

public sealed class TechTreeTechnologyUnlockedSignal : Signal<TechTreeTechnologyUnlockedSignal, ITechTreeTechnologyConfig>;
