namespace Tessary.Client.Core.Frame.Formulas;

/// <summary>The modifiers of minutes and seconds are exponents; 0 leaves that part out.</summary>
public readonly record struct TimeBasedFormulaParameter(
    float BaseCost, float MinuteModifier, float SecondsModifier = 0, float EndModifier = 1);
