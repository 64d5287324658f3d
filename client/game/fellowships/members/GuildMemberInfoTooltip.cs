using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Fellowships.Members;

public sealed class GuildMemberInfoTooltip() : BaseTooltipWithParam<IGuildMember>(DialogConstants.NHCooldownInfoTooltip);
