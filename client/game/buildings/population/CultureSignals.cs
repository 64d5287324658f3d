namespace Tessary.Client.Game.Buildings.Population;

public sealed class CultureUpdatedSignal : Signal<CultureUpdatedSignal>;
