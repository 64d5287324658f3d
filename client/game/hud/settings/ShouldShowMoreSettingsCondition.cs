/*
 * Makes the additional settings tab depend on whether the CRM model currently allows cross-selling
 * to be displayed.
 */
using Tessary.Client.Engine.Ui.Dialogs.Conditions;
using Tessary.Client.Game.Shop.Marketing;

namespace Tessary.Client.Game.Hud.Settings;

public sealed class ShouldShowMoreSettingsCondition : AbstractCondition
{
    [Inject] private readonly ICrmModelDataProvider crm = null!;

    public override bool IsValid() => crm.CanDisplayCrossSelling();
}
