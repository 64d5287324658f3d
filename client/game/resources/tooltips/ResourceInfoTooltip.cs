/*
 * Binds the resource info dialog to an array of infos as its parameter.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Resources.Tooltips;

public sealed class ResourceInfoTooltip() : BaseTooltipWithParam<IResourceInfo[]>(DialogConstants.ResourceInfoTooltip);
