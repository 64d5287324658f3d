namespace Tessary.Client.Game.Model.Premium;

/// <summary>The constants of a premium price that depends on a remaining time.</summary>
public readonly record struct TimeBasedFormulaParameter(
    float BaseCost, float MinuteModifier, float SecondsModifier, float EndModifier);
