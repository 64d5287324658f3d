namespace Tessary.Client.Game.Army;

/// <summary>How well a unit does against the class with that id.</summary>
public sealed record UnitStrengthsData(string UnitClass, int Strength);
