namespace Tessary.Client.Engine.Ui.Progress.Formatters;

/// <summary>What is paid rounds down and the cost up, so the two read the same only once it is all paid.</summary>
public sealed class ProgressBarInvestmentFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider)
    {
        var cost = ((int)maxValue).AsFormattedCostAmount();
        return $"{((int)value == (int)maxValue ? cost : ((int)value).AsFormattedAmount())} {divider} {cost}";
    }
}
