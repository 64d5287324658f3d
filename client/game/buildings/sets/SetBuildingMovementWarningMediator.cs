using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Hud.Settings;

namespace Tessary.Client.Game.Buildings.Sets;

/// <summary>Warns before a working set building is moved, until the player has read it often enough.</summary>
public sealed class SetBuildingMovementWarningMediator : ConfirmationContent
{
    [Wired] private readonly Toggle hideWarningToggle = null!;
    [Inject] private readonly ISettingsModelDataProvider settings = null!;
    [Inject] private readonly SetSetBuildingMovementWarningSettingCommand setWarning = null!;

    protected override void UpdateUIWithData(ConfirmationPopupParam data)
    {
        base.UpdateUIWithData(data);
        hideWarningToggle.IsOn = !settings.ShouldShowSetBuildingConfirmation();
    }

    protected override void OnStart() => hideWarningToggle.ValueChanged += isOn => setWarning.Execute(!isOn);
}
