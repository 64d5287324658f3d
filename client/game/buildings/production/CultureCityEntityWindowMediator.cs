/*
 * Picks the help screen for evolving buildings before the base class sets up the window, so that
 * the key is already in place when base.Init runs. For other buildings, or parameters that are no
 * city entity, the key stays as it was.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.Hud.Help;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>The window of a culture building. If the building evolves, the help screen explains its stages.</summary>
public sealed class CultureCityEntityWindowMediator : BaseCityEntityWindowMediator
{
    [Inject] private readonly IEvolvingBuildingsDataProvider evolvingBuildings = null!;

    public override void Init(OpenedDialogData dialogData)
    {
        if (dialogData.DialogParams is ICityEntity { CityEntityConfig: var config }
            && evolvingBuildings.IsEvolvingBuilding(config))
            DialogComponent.HelpScreenKey = HelpScreenDataType.EVOLVING_BUILDINGS;
        base.Init(dialogData);
    }
}
