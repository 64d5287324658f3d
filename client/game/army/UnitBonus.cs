namespace Tessary.Client.Game.Army;

/// <summary>What a unit gains against the class with that id.</summary>
public sealed record UnitBonus(string UnitClass, int Value);
