namespace Tessary.Client.Game.WorldMap.Battles;

public sealed class RetreatBattleCommand : Command<int>;
