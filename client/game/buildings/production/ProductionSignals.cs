namespace Tessary.Client.Game.Buildings.Production;

/// <summary>The queue with this id changed.</summary>
public sealed class ProductionQueueUpdatedSignal : Signal<ProductionQueueUpdatedSignal, string>;

public sealed class BoostsUpdatedSignal : Signal<BoostsUpdatedSignal>;
