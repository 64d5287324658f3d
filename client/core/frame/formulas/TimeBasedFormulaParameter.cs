namespace Tessary.Client.Core.Frame.Formulas;

/// <summary>
/// The parameters of the price for skipping a waiting time. The price is
/// <c>(BaseCost + minutes^MinuteModifier + seconds^SecondsModifier) * EndModifier</c>, but at least <c>BaseCost</c>. Minutes and
/// seconds each stand for the whole time. An exponent of 0 leaves out its term.
/// </summary>
public readonly record struct TimeBasedFormulaParameter(
    float BaseCost, float MinuteModifier, float SecondsModifier = 0, float EndModifier = 1);
