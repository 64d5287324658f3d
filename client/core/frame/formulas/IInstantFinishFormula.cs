namespace Tessary.Client.Core.Frame.Formulas;

public interface IInstantFinishFormula
{
    /// <summary>The premium price of finishing now what still needs that many seconds.</summary>
    int Calculate(int seconds);
}
