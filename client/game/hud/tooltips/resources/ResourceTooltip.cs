/*
 * Binds the resource dialog to the Resource that ResourceTooltipMediator displays.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Hud.Tooltips.Resources;

public sealed class ResourceTooltip() : BaseTooltipWithParam<Resource>(DialogConstants.ResourceTooltip);
