namespace Tessary.Client.Game.Army.Battles;

/// <summary>Takes the ids of a squad of the last battle and of an item.</summary>
public sealed class UseInitHealingInstantItemCommand : Command<int, int>;
