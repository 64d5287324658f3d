namespace Tessary.Client.Game.City.Treasures;

/// <summary>Fired when the treasures of one type have changed.</summary>
public sealed class TreasureSpawnedSignal : Signal<TreasureSpawnedSignal, TreasureHuntType>;
