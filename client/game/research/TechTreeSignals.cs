namespace Tessary.Client.Game.Research;

public sealed class TechTreeScrollViewInitializedSignal : Signal<TechTreeScrollViewInitializedSignal>;
