namespace Tessary.Client.Game.Hud.Navigation;

public sealed class BottomLeftMenuExpandedSignal : Signal<BottomLeftMenuExpandedSignal>;
