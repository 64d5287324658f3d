namespace Tessary.Client.Core.Frame.Formulas;

public interface IInstantFinishFormula
{
    /// <summary>The price in premium currency for skipping a waiting time of this length.</summary>
    int Calculate(int seconds);
}
