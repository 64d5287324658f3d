/*
 * Binds the resource info dialog to an array of infos, so one tooltip can describe several
 * resources.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Model.Resources.Infos;

namespace Tessary.Client.Game.Hud.Tooltips.Resources;

public sealed class ResourceInfoTooltip() : BaseTooltipWithParam<IResourceInfo[]>(DialogConstants.ResourceInfoTooltip);
