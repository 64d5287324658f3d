/*
 * Binds the resource tooltip dialog to a single Resource as its parameter.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Resources.Tooltips;

public sealed class ResourceTooltip() : BaseTooltipWithParam<Resource>(DialogConstants.ResourceTooltip);
