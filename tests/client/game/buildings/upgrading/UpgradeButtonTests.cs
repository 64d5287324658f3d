/*
 * Checks which button the upgrade provider chooses for a standing shop and its next level, and
 * which premium building the hint provider names for a missing resource. The constructor has
 * research done and one builder free, so that a case runs into the obstacle it sets up itself; a
 * test can replace these answers later. ButtonFor prepares the stock, the land, both levels and
 * the shop, and returns the behaviour whose text, style, state or click is then examined. The hint
 * test bypasses that helper and asks its provider directly.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.Buildings.Upgrading;
using Tessary.Client.Game.Buildings.Upgrading.Behaviours;
using Tessary.Client.Game.City.BuildMenu;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Tests.Game;

public sealed class UpgradeButtonTests : CityTest
{
    /// <summary>
    /// xUnit makes a new instance for each case, so an answer changed by one case is set again by
    /// the constructor before the next.
    /// </summary>
    private readonly Actor research, workers;

    public UpgradeButtonTests()
    {
        research = Play<ICityResearchDataProvider>().Answer("IsEntityResearched", true);
        workers = Play<IWorkersDataProvider>().Answer("GetFreeWorkers", 1);
    }

    /// <summary>
    /// The stock is 100 money with a cap of 1000, so "money 50" can be paid and "money 5000" could
    /// not even be stored. Rows with two needs pin the order: population is named before culture,
    /// and culture before storage. Planks are simply lacking, which disables the button but keeps
    /// its text, while premium stays clickable though none is held. A next width of 3 no longer
    /// fits the unlocked land and adds the move.
    /// </summary>
    [Theory]
    [InlineData("money 50", 2, "Upgrade", true)]
    [InlineData("money 50", 3, "Move and Upgrade", true)]
    [InlineData("population 5, culture 5", 2, "Get population", false)]
    [InlineData("culture 5, money 5000", 2, "Get culture", false)]
    [InlineData("money 5000", 2, "Not enough storage capacity", false)]
    [InlineData("premium 7", 2, "7 Upgrade", true)]
    [InlineData("premium 7", 3, "7 Move and Upgrade", true)]
    [InlineData("planks 4", 2, "Upgrade", false)]
    [InlineData("planks 4", 3, "Move and Upgrade", false)]
    [InlineData("royalrestoration 1", 2, "Upgrade", false)]
    public void The_first_obstacle_decides_the_button(string needs, int nextWidth, string text, bool isEnabled)
    {
        var button = ButtonFor(needs, nextWidth);

        Assert.Equal((text, isEnabled), (button.GetText(), button.GetEnabled()));
    }

    /// <summary>
    /// Several obstacles hold at once, and the text tells which wins: without research it is
    /// "Research" although no builder is free, and with research it is "Add Builder" although
    /// population is lacking.
    /// </summary>
    [Theory]
    [InlineData(false, "Research")]
    [InlineData(true, "Add Builder")]
    public void Research_comes_before_builders_and_builders_before_population(bool isResearched, string text)
    {
        research.Answer("IsEntityResearched", isResearched);
        workers.Answer("GetFreeWorkers", 0);

        Assert.Equal(text, ButtonFor("population 5").GetText());
    }

    [Fact]
    public void Diamonds_stand_in_for_goods_that_are_for_sale()
    {
        // No steel is held, so the button can only be offered because steel is for sale. The
        // pattern asks for a price of at least 1 and leaves the exact amount open.
        Setters.SetPurchasableResources([Steel]);

        var button = ButtonFor("steel 40");

        Assert.Equal(ButtonStyleType.Blue, button.GetStyle());
        Assert.Matches(@"^[1-9]\d* Upgrade$", button.GetText());
    }

    [Fact]
    public void A_running_production_is_not_given_up_without_asking()
    {
        // Interception starts before the click, so that the empty list proves that nothing was
        // sent before the confirmation.
        var batches = Intercept();

        ButtonFor("money 50", state: Producing(Product("supplies 5"), 30)).OnClick();

        var popup = (ConfirmationPopupParam)Client.Get<IDialogModelDataProvider>().CurrentOpenedDialog!.DialogParams!;
        Assert.Equal("The current production will be aborted. Are you sure?", popup.Message);
        Assert.Empty(batches);
        popup.OnConfirm!();
        Assert.IsType<RequestCityMapServiceUpgradeBuilding>(Assert.Single(batches).Requests[0]);
    }

    /// <summary>
    /// For humans in chapter 5 the hint of section 2 wins, as section 6 is not reached yet; in
    /// chapter 1 only Villa1 qualifies. The hints are registered for humans, so elves get none, and
    /// money is neither population nor culture.
    /// </summary>
    [Theory]
    [InlineData("humans", 5, "population 5", "Villa2 population")]
    [InlineData("humans", 1, "population 5", "Villa1 population")]
    [InlineData("elves", 5, "population 5", "")]
    [InlineData("humans", 5, "culture 5", "Fountain culture")]
    [InlineData("humans", 5, "money 5", "")]
    public void The_mentor_knows_the_best_building_of_the_highest_chapter_reached(
        string race, int chapter, string needs, string expected)
    {
        Client.Get<IOwnPlayerModelSetters>().SetUserData(User(race, chapter));
        Array.ForEach(["Villa1", "Villa2", "Palace", "Fountain"], name => Define(name));
        Client.Container.Resolve<IPremiumBuildingHintConfigModelSetter>("human").SetPremiumBuildingHints(
        [
            new() { id = "Villa1_1", section = 1, category = "population" },
            new() { id = "Villa1_1", section = 2, category = "population" },
            new() { id = "Villa2_1", section = 2, category = "population" },
            new() { id = "Palace_1", section = 6, category = "population" },
            new() { id = "Fountain_1", section = 1, category = "culture" },
        ]);
        var next = Define("Shop", with: record => record.upgradeRequirements = new() { resources = Record(needs) });

        var hint = Client.Get<IPremiumBuildingHintConfigModelDataProvider>().GetBuildingHint(next);

        Assert.Equal(
            expected,
            hint is null ? "" : $"{hint.BestEntityConfig.BaseEntityName} {(hint.IsMissingCulture ? "culture" : "population")}");
    }

    private AbstractUpgradeButtonBehaviour ButtonFor(string needs, int nextWidth = 2, AbstractStateVO? state = null)
    {
        Hold("money 100", caps: "money 1000");
        Unlock((0, 0, 2, 2));
        var next = Define("Shop", level: 2, with: record =>
        {
            (record.width, record.premium_cost_factor) = (nextWidth, 1);
            // Both requirement fields share one object, so the needs are the same whichever of
            // them is read.
            record.requirements = record.upgradeRequirements = new() { worker = 1, resources = Record(needs) };
        });
        var shop = Build(Define("Shop", with: record => record.production = Manual(Product("supplies 5"))), state: state);
        return Client.Get<IUpgradeButtonBehaviourProvider>().GetUpgradeButtonBehaviour(shop, next);
    }
}
