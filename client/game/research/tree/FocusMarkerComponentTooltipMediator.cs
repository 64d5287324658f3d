/*
 * Builds the tooltip of a focus marker from its list of components. Init creates a node for each
 * component from the template for its type, and passes the value to the view on that node.
 */
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Research.Tree;

public sealed class FocusMarkerComponentTooltipMediator : TooltipContentWithParamMediator<IFocusMarkerTooltip>
{
    /// <summary>The template for each type of tooltip component, such as a title.</summary>
    [Wired] private readonly Dictionary<string, Template> componentTemplates = [];
    [Wired] private readonly Node content = null!;

    public override void Init(IFocusMarkerTooltip tooltip)
    {
        base.Init(tooltip);
        foreach (var component in tooltip.TooltipComponents)
        {
            // Skips a component without a type name or template, and goes on with the others.
            if (component.Type.AsString() is not { } key || !componentTemplates.TryGetValue(key, out var template))
                continue;
            var node = template.Instantiate(content);
            if (node.Get<ITooltipComponentView>() is { } view)
                view.SetValue(component.Value);
            else
                ErrorTracking.RecordException("NoViewProvided", $"There is no view in {node.Name}");
        }
    }
}
