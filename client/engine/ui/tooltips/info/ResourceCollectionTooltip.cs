/*
 * Connects the resource collection tooltip's dialog constant with a ResourceCollection as its
 * parameter.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Engine.Ui.Tooltips.Info;

public sealed class ResourceCollectionTooltip()
    : BaseTooltipWithParam<ResourceCollection>(DialogConstants.ResourceCollectionTooltip);
