/*
 * Taps buildings on the city map and checks that their windows open and that the selection is let
 * go again, once by starting a production and once by closing the window. The positions are fixed,
 * so both tests depend on the layout of the starting city.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Infos;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.Resources.Provisions;

namespace Tessary.Client.Tests.Game;

public sealed class FromTheMapTests : TouchTest
{
    [Fact]
    public void A_click_on_the_workshop_opens_its_window_and_starting_a_production_lets_go_of_it()
    {
        Tap(18, 7);
        Mayor.Player.See(DialogConstants.CityEntitySupplies);
        Assert.Same(Workshop, Selected);

        // The workshop is already producing, so that has to be cancelled before a card can be
        // clicked. Cards count from 0 and options from 1, so Produce1 gives option 2.
        Mayor.Player.Click("cancelButton");
        Mayor.Player.Click("Produce1");
        Mayor.AwaitAnswers();

        Assert.Equal((2, null, null), (Workshop.CurrentProduct?.OptionId, Selected, Mayor.Player.Window));
        Assert.Empty(Mayor.Client.Problems);
    }

    [Fact]
    public void A_residence_explains_its_population_and_is_let_go_with_its_window()
    {
        Tap(15, 9);
        Mayor.Player.See(DialogConstants.CityEntityResidence);
        var window = Mayor.Client.Find<BaseCityEntityWindowMediator>();
        var rows = window.Node.GetAllInChildren<BuildingInfoRowView>();

        // Single fails unless exactly one row has its tooltip enabled.
        Host.Click(rows.Single(row => row.Node.Require<ConfiguredTooltip>().Enabled).Node);
        Host.RunFor(0.5);
        var tooltip = Mayor.Client.Find<TooltipContentWithParamMediator<RequirementContextTooltipParam>>();
        Assert.Contains(tooltip.Node.GetAllInChildren<Text>(), text => text.Text.Replace(" ", "") == "8/48");
        Photograph("population");
        window.Close();

        Assert.Null(Selected);
        Assert.Empty(Mayor.Client.Problems);
    }
}
