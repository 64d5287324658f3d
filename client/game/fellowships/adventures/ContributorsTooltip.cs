using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Fellowships.Adventures;

public sealed class ContributorsTooltip : BaseTooltip
{
    public ContributorsTooltip() => Dialog = DialogConstants.FellowshipAdventureContributorsTooltip;
}
