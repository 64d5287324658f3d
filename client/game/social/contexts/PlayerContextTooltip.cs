/*
 * Ties a tooltip that takes a PlayerContextParam to its dialog constant.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Social.Contexts;

public sealed class PlayerContextTooltip() : BaseTooltipWithParam<PlayerContextParam>(DialogConstants.PlayerContextTooltip);
