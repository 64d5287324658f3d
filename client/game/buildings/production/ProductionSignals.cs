namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Fired when a production queue changes. The parameter is the id of the queue.</summary>
public sealed class ProductionQueueUpdatedSignal : Signal<ProductionQueueUpdatedSignal, string>;

public sealed class BoostsUpdatedSignal : Signal<BoostsUpdatedSignal>;
