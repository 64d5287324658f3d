/*
 * Presets the contributors dialog, whose content gets no parameter from this trigger.
 */
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Engine.Ui.Tooltips.Info;

public sealed class ContributorsTooltip : BaseTooltip
{
    public ContributorsTooltip() => Dialog = DialogConstants.FellowshipAdventureContributorsTooltip;
}
