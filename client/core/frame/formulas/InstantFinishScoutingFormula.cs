namespace Tessary.Client.Core.Frame.Formulas;

/// <summary>Calculates the price in single precision and rounds up, like the server.</summary>
public sealed class InstantFinishScoutingFormula(TimeBasedScoutingFormulaParameter param) : IInstantFinishFormula
{
    public int Calculate(int seconds) =>
        (int)MathF.Ceiling(MathF.Pow(Math.Max(seconds, 0) / 60f, param.ExpoModifier) + param.BaseCost);
}
