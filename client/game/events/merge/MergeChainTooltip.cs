/*
 * Builds a tooltip that lays out a chain link by link. For packs the chain and the selected
 * piece's id into a TooltipConfig, and Init turns that parameter into element views with arrows
 * between them.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Events.Merge;

/// <summary>Shows a chain of pieces. Two equal pieces merge into the next piece of the chain.</summary>
public sealed class MergeChainTooltip : TooltipContentWithParamMediator<MergeChainTooltip.Parameter>
{
    [Wired] private readonly Text title = null!, body = null!;
    [Wired] private readonly Node links = null!;
    [Wired] private readonly Template elementTemplate = null!, arrowTemplate = null!;

    [Inject] private readonly IMergeEventSpriteResolver sprites = null!;
    [Inject] private readonly Container container = null!;

    public static TooltipConfig<Parameter> For(ChainConfig chain, string mergeableId) =>
        new(new Parameter(chain, mergeableId), DialogConstants.MergeChainTooltip);

    /// <summary>
    /// Expects a fresh instance, because it adds children to links and does not remove earlier
    /// ones.
    /// </summary>
    public override void Init(Parameter parameter)
    {
        title.Text = parameter.ChainConfig.Name;
        body.Text = parameter.ChainConfig.Description;
        foreach (var (index, id) in parameter.ChainConfig.Links.Index())
        {
            if (index > 0)
                container.Instantiate(arrowTemplate, links);
            // Labels count from 1, and an arrow precedes each element but the first, so three
            // links give 1, arrow, 2, arrow, 3. If the selected id is not among the links, no
            // element is marked.
            container.Instantiate<MergeChainTooltipElementView>(elementTemplate, links)
                .Setup(sprites.GetMergeableSprite(id), $"{index + 1}", id == parameter.SelectedMergeableId);
        }
    }

    public sealed record Parameter(ChainConfig ChainConfig, string SelectedMergeableId);
}

public sealed class MergeChainTooltipElementView : Component
{
    [Wired] private readonly Image image = null!;
    [Wired] private readonly Text label = null!;
    [Wired] private readonly Node selectedBackground = null!;

    public void Setup(Sprite? sprite, string title, bool isSelected)
    {
        selectedBackground.SetActive(isSelected);
        image.Sprite = sprite;
        label.Text = title;
    }
}
