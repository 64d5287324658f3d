/*
 * Holds the inputs of a price: minutes^ExpoModifier + BaseCost, rounded up.
 */
namespace Tessary.Client.Core.Frame.Formulas;

public readonly record struct TimeBasedScoutingFormulaParameter(float BaseCost, float ExpoModifier);
