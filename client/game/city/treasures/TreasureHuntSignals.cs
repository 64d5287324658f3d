namespace Tessary.Client.Game.City.Treasures;

/// <summary>Treasures of that kind have appeared.</summary>
public sealed class TreasureSpawnedSignal : Signal<TreasureSpawnedSignal, TreasureHuntType>;
