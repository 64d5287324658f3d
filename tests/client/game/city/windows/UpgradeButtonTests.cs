/*
 * Checks which label, style and state an upgrade button gets from the needs of the next level, and
 * what a click does while the building is producing. ButtonFor prepares a small city, a shop and
 * its next level, then asks the provider for the behaviour. Research and workers are played by
 * actors that the constructor sets to raise no obstacle, so a test changes just the answer it is
 * about.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Api.Services;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.City.Requirements;
using Tessary.Client.Game.City.Windows.Upgrading;
using Tessary.Client.Game.City.Windows.Upgrading.Behaviours;
using Tessary.Client.Game.Model.Workers;

namespace Tessary.Client.Tests.Game.City.Windows;

public sealed class UpgradeButtonTests : CityTest
{
    private readonly Actor research, workers;

    public UpgradeButtonTests()
    {
        research = Play<ICityResearchDataProvider>().Answer("IsEntityResearched", true);
        workers = Play<IWorkersDataProvider>().Answer("GetFreeWorkers", 1);
    }

    /// <summary>
    /// The city has 100 money and room for 1000. So 50 can be paid, while 5000 could never be
    /// stored and gives the storage text, unless missing culture is found first. A width of 3 does
    /// not fit the unlocked 2 by 2 area and adds the move to the label.
    /// </summary>
    [Theory]
    [InlineData("money 50", 2, "Upgrade", true)]
    [InlineData("money 50", 3, "Move and Upgrade", true)]
    [InlineData("population 5, culture 5", 2, "Get population", false)]
    [InlineData("culture 5, money 5000", 2, "Get culture", false)]
    [InlineData("money 5000", 2, "Not enough storage capacity", false)]
    [InlineData("premium 7", 2, "7 · Upgrade", true)]
    [InlineData("premium 7", 3, "7 · Move and Upgrade", true)]
    [InlineData("planks 4", 2, "Upgrade", true)]
    [InlineData("royalrestoration 1", 2, "Upgrade", false)]
    public void The_first_obstacle_decides_the_button(string needs, int nextWidth, string text, bool isEnabled)
    {
        var button = ButtonFor(needs, nextWidth);

        Assert.Equal((text, isEnabled), (button.GetText(), button.GetEnabled()));
    }

    [Theory]
    [InlineData(false, "Research")]
    [InlineData(true, "Add Builder")]
    public void Research_comes_before_builders_and_builders_before_population(bool isResearched, string text)
    {
        research.Answer("IsEntityResearched", isResearched);
        workers.Answer("GetFreeWorkers", 0);

        // Population is lacking in both cases, yet it must not show while research or a builder is
        // missing.
        Assert.Equal(text, ButtonFor("population 5").GetText());
    }

    [Fact]
    public void Diamonds_stand_in_for_goods_that_are_for_sale()
    {
        Setters.SetPurchasableResources([Steel]);

        var button = ButtonFor("steel 40");

        Assert.Equal(ButtonStyleType.Blue, button.GetStyle());
        // The price is not fixed here; it has to be a whole number above zero without leading
        // zeros.
        Assert.Matches(@"^[1-9]\d* · Upgrade$", button.GetText());
    }

    [Fact]
    public void A_running_production_is_not_given_up_without_asking()
    {
        var batches = Intercept();

        ButtonFor("money 50", state: Producing(Product("supplies 5"), 30)).OnClick();

        var popup = (ConfirmationPopupParam)Client.Get<IDialogModelDataProvider>().CurrentOpenedDialog!.DialogParams!;
        Assert.Equal("The current production will be aborted. Are you sure?", popup.Message);
        // The click alone must send nothing. The upgrade request goes out when the popup's
        // confirmation is called.
        Assert.Empty(batches);
        popup.OnConfirm!();
        Assert.IsType<RequestCityMapServiceUpgradeBuilding>(Assert.Single(batches).Requests[0]);
    }

    private AbstractUpgradeButtonBehaviour ButtonFor(string needs, int nextWidth = 2, AbstractStateVO? state = null)
    {
        Hold("money 100", caps: "money 1000");
        Unlock((0, 0, 2, 2));
        var next = Define("Shop", level: 2, with: record =>
        {
            (record.width, record.premium_cost_factor) = (nextWidth, 1);
            // Both requirement fields share one record, so the needs apply whichever of them the
            // button reads.
            record.requirements = record.upgradeRequirements = new() { worker = 1, resources = Record(needs) };
        });
        var shop = Build(Define("Shop", with: record => record.production = Manual(Product("supplies 5"))), state: state);
        return Client.Get<IUpgradeButtonBehaviourProvider>().GetUpgradeButtonBehaviour(shop, next);
    }
}
