namespace Tessary.Client.Game.Model.Army;

/// <summary>A class of units, such as "light_melee".</summary>
public sealed record UnitClass(string UnitClassId);
