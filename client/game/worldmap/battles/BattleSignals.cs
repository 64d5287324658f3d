/*
 * Declares the signal for a retreat, which carries no data about the battle.
 */
namespace Tessary.Client.Game.WorldMap.Battles;

public sealed class BattleRetreatedSignal : Signal<BattleRetreatedSignal>;
