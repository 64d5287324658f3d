namespace Tessary.Client.Game.City.Treasures;

/// <summary>The treasures of this type have changed, for example because new ones have appeared.</summary>
public sealed class TreasureSpawnedSignal : Signal<TreasureSpawnedSignal, TreasureHuntType>;
