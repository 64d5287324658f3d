namespace Tessary.Client.Game.City.Treasures;

/// <summary>Fired when the treasures of one type have changed, but not when the player takes one of them.</summary>
public sealed class TreasureSpawnedSignal : Signal<TreasureSpawnedSignal, TreasureHuntType>;
