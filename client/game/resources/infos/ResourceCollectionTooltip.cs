/*
 * Binds the resource collection tooltip to its dialog, leaving all behaviour to the base class.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Resources.Infos;

public sealed class ResourceCollectionTooltip()
    : BaseTooltipWithParam<ResourceCollection>(DialogConstants.ResourceCollectionTooltip);
