/*
 * Lists the resources of a collection in its order, one slot each, on alternating backgrounds.
 */
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Resources.Tooltips;

public sealed class ResourceCollectionTooltipMediator : TooltipContentWithParamMediator<ResourceCollection>
{
    [Wired] private readonly Template slotTemplate = null!;
    [Wired] private readonly Node slotContainer = null!;
    [Wired] private readonly Color evenColor, oddColor;

    public override void Init(ResourceCollection collection)
    {
        foreach (var (index, resource) in collection.Index())
        {
            var slot = Container.Instantiate<ResourceTooltipSlotView>(slotTemplate, slotContainer);
            slot.Setup(resource);
            // The index starts at 0, so the first and third slots get evenColor and the second and
            // fourth get oddColor.
            slot.SetBackgroundColor(index % 2 == 0 ? evenColor : oddColor);
        }
    }
}
