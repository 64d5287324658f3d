using Tessary.Client.Engine.Ui.Dialogs.Conditions;
using Tessary.Client.Game.Social.Crm;

namespace Tessary.Client.Game.Hud.Settings;

public sealed class ShouldShowMoreSettingsCondition : AbstractCondition
{
    [Inject] private readonly ICrmModelDataProvider crm = null!;

    public override bool IsValid() => crm.CanDisplayCrossSelling();
}
