using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.BuildMenu;

namespace Tessary.Client.Game.Buildings.Upgrading.Behaviours;

/// <summary>Used if the city lacks population or culture for the upgrade. A click recommends a building that helps.</summary>
public abstract class AbstractAdvisedUpgradeButtonBehaviour : AbstractUpgradeButtonBehaviour
{
    [Inject] private readonly IPremiumBuildingHintConfigModelDataProvider hints = null!;

    protected BuildingHint? Hint => hints.GetBuildingHint(NextLevelCityEntityConfig);

    public override void OnClick()
    {
        if (Hint is { } hint)
            OpenDialog.Execute(DialogConstants.MentorAdvicePopup, hint, closeGroup: DialogCloseGroup.BUILDING_UPGRADE);
        else
            ErrorTracking.RecordException(
                "NoBuildingHintReturned",
                $"PremiumBuildingHintConfigModelDataProvider returned null for {NextLevelCityEntityConfig}");
    }
}
