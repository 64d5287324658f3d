/*
 * Chooses the help screen from the building's base name before the base class sets up the window.
 * Unlike a window that leaves the key alone, this one writes it each time, and an empty key
 * replaces any earlier one.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.Hud.Help;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>The window of a building that produces goods. Some of these buildings have a help screen.</summary>
public sealed class GoodProductionWindowMediator : BaseCityEntityWindowMediator
{
    private static readonly string[] ExplainedBuildings =
    [
        CityEntityBaseNameConstants.GR9_PRODUCTION1, CityEntityBaseNameConstants.GR9_PRODUCTION2,
        CityEntityBaseNameConstants.GR9_PRODUCTION3, CityEntityBaseNameConstants.GR9_PRODUCTION4,
    ];

    public override void Init(OpenedDialogData dialogData)
    {
        // Each listed name only has to occur somewhere within the base name, so longer names that
        // include it match too.
        DialogComponent.HelpScreenKey = dialogData.DialogParams is ICityEntity { CityEntityConfig.BaseEntityName: { } name }
            && Array.Exists(ExplainedBuildings, name.Contains) ? HelpScreenDataType.Constructs : "";
        base.Init(dialogData);
    }
}
