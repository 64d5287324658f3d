using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Hud.Settings;

namespace Tessary.Client.Game.Buildings.Sets;

/// <summary>
/// Warns that a building of a set restarts its production if it is moved. A toggle switches the warning off for the future.
/// </summary>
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
