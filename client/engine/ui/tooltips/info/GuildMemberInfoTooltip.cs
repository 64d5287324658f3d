/*
 * Passes an IGuildMember to the content of the dialog NHCooldownInfoTooltip, whose name differs
 * from this class.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Fellowships;

namespace Tessary.Client.Engine.Ui.Tooltips.Info;

public sealed class GuildMemberInfoTooltip() : BaseTooltipWithParam<IGuildMember>(DialogConstants.NHCooldownInfoTooltip);
