namespace Tessary.Client.Core.Frame.Formulas;

/// <summary>Calculates the price in single precision. Rounds halves to the even number, like the server.</summary>
public sealed class InstantFinishFormula(TimeBasedFormulaParameter param) : IInstantFinishFormula
{
    public int Calculate(int seconds)
    {
        if (seconds < 0)
            return (int)MathF.Round(param.BaseCost);
        var sum = param.BaseCost + (Part(seconds / 60f, param.MinuteModifier) + Part(seconds, param.SecondsModifier));
        var price = (float.IsFinite(sum) ? sum : int.MaxValue) * param.EndModifier;
        return Math.Max((int)MathF.Round(price), (int)param.BaseCost);
    }

    private static float Part(float time, float exponent) => exponent > 0 ? MathF.Pow(time, exponent) : 0;
}
