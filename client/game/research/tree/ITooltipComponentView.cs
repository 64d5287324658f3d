/*
 * Lets callers pass a nullable string to a view through one method.
 */
namespace Tessary.Client.Game.Research.Tree;

public interface ITooltipComponentView
{
    void SetValue(string? value);
}
