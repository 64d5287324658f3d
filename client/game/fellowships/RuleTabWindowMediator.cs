using Tessary.Client.Engine.Ui.Dialogs.Conditions;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.City.Behaviors;

namespace Tessary.Client.Game.Fellowships;

/// <summary>A window that shows some tabs only to players with certain rights or research.</summary>
public abstract class RuleTabWindowMediator : AbstractWindowMediator
{
    protected override bool IsTabConditionMet(Tab tab) =>
        IsTabFeatureEnabled(tab)
        && CommonTabDataProvider.GetTabData<IRuleCondition>(tab.Condition)?.IsValid(null, null, null) != false;
}
