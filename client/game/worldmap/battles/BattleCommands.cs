/*
 * Declares the command to retreat from a battle, which carries one int.
 */
namespace Tessary.Client.Game.WorldMap.Battles;

[Unbuilt]
public sealed class RetreatBattleCommand : Command<int>;
