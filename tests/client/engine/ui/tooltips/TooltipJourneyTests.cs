/*
 * Follows tooltips through larger situations: the buildings of a whole city, a production and a
 * popup. The first two take their data from a Mayor's game and not from actors, so the expected
 * words are computed from the same configs or rows that the tooltip shows. The rig has to be built
 * on the Mayor's client, or the trigger would not see that game. The popup test needs no city and
 * uses a rig of its own.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Tooltips;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Tests.Game;

namespace Tessary.Client.Tests.Engine.Ui.Tooltips;

public sealed class TooltipJourneyTests
{
    [Fact]
    public void Every_building_of_the_world_fits_its_tooltip()
    {
        using var mayor = new Mayor();
        using var rig = new TooltipRig(mayor.Client);
        rig.Canvas.SortingOrder = 4000;
        var trigger =
            rig.Place<CityEntityItemTooltip>("""<CityEntityItemTooltip size="60 60" position="0 460" is-animatable="false" />""");
        // Keeps one config for each base name, the one of the highest level, and only for the race
        // of the city's own residence.
        var buildings = mayor.Get<ICityEntityConfigsModelDataProvider>().GetAllCityEntitiesConfigs()
            .Where(config => config.Race == mayor.First(CityEntityType.RESIDENTIAL).CityEntityConfig.Race)
            .GroupBy(config => config.BaseEntityName, (_, levels) => levels.MaxBy(config => config.Level)!).ToList();

        // The loop would pass without checking anything if the filter left no buildings.
        Assert.True(buildings.Count > 15);
        foreach (var building in buildings)
        {
            trigger.ShowTooltip(building);
            // Spaces are removed, so a size written as "2 x 3" still matches "2x3".
            var words = rig.Open[0].Node.GetAllInChildren<Text>().Select(text => text.Text.Replace(" ", "")).ToList();
            Assert.Contains($"{building.Width}x{building.Length}", words);
            rig.ExpectAllWithinTheFrame();
            rig.Photograph(building.Id);
            // Hidden before the next round, where the first open tooltip has to belong to the next
            // building.
            trigger.HideTooltip();
        }
    }

    [Fact]
    public void A_production_shows_the_rows_of_its_building()
    {
        using var mayor = new Mayor();
        using var rig = new TooltipRig(mayor.Client);
        var rows = mayor.Get<IBuildingInfosDataProvider>()
            .GetBuildingInfosForEntity(mayor.First(CityEntityType.RESIDENTIAL), shouldShowUpgradeInfo: false);

        rig.Place<ProductionTooltip>("""<ProductionTooltip size="60 60" position="0 460" />""")
            .ShowTooltip(new ProductionTooltipParam("Residence", rows));
        rig.Settle();

        rig.Photograph("Production");
        var words = rig.Open[0].Node.GetAllInChildren<Text>().Select(text => text.Text).ToList();
        // If no row were to be shown, the title alone would satisfy the comparison below.
        Assert.True(words.Count > 1);
        // Title first, then label and value of the visible rows in their given order; rows that
        // should not be shown must leave no text behind.
        Assert.Equal(
            ["Residence", .. rows.Where(row => row.ShouldBeShown()).SelectMany(WordsOf)],
            words);
        rig.ExpectAllWithinTheFrame();

        static string[] WordsOf(IBuildingInfoRow row) => [row.GetLabel(), row.GetFormattedValue()];
    }

    [Fact]
    public void A_tooltip_in_a_popup_lies_on_top_and_goes_with_it()
    {
        using var rig = new TooltipRig();
        rig.Client.Get<OpenDialogCommand>()
            .Execute(DialogConstants.ConfirmationPopup, new ConfirmationPopupParam("Sell", "Really?"));
        // Lets the popup open before its content is looked up.
        rig.Host.RunFor(0.6);
        var trigger = rig.Place<TextTooltip>("""<TextTooltip with="TouchArea" style="loose" key="Cancel" size="200 60" />""");
        // Moved into the popup, so that the tooltip has to rise above its trigger's own dialog.
        trigger.Node.SetParent(rig.Client.Find<ConfirmationContent>().Node);

        rig.Host.Tap(trigger.Node);
        rig.Settle();
        // A raycast at the middle of the tooltip must hit the tooltip itself; behind the popup it
        // would hit the popup first.
        Assert.True(rig.Client.Stage.Get<EventSystem>().Raycast(rig.Body.Center)!.IsInside(rig.Open[0].Node));

        // Nothing hides the tooltip by name here; it has to be gone a second after Escape.
        rig.Host.PressKey(Key.Escape);
        rig.Host.RunFor(1);
        Assert.Empty(rig.Open);
    }
}
