/*
 * Tests what missing goods cost in diamonds and what happens when diamonds are spent. The price
 * tests set the player's stock and ask the calculator about a small product whose costs and
 * factors are given by the test. The spending tests go through one helper, which replaces the
 * dialog and shop commands with a spy and calls the premium handler. The order of events is then
 * read from the shared list of calls, and window parameters from the list of opened dialogs.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Tests.Game;

public sealed class PremiumTests : ModelTest
{
    private readonly List<string> calls = [];
    private readonly List<object?> opened = [];

    private IGoodsPremiumCostCalculator Calculator => Client.Get<IGoodsPremiumCostCalculator>();

    /// <summary>
    /// The player holds 10 steel, so a cost of 150 leaves 140 missing, priced at 350, or 2.5 each.
    /// A maximum of 200 caps that price, while a maximum of 0 means no cap. A boost of 0 must not
    /// break the sum: 2 missing steel still cost 5. Orcs add nothing to the price although none are
    /// held.
    /// </summary>
    [Theory]
    [InlineData("steel 10", 1, 1, 0, 0)]
    [InlineData("marble 30, seeds 10", 1.2f, 1.5f, 0, 69)]
    [InlineData("supplies 102", 1, 4, 0, 11)]
    [InlineData("steel 150", 1, 1, 200, 200)]
    [InlineData("steel 150", 1, 1, 0, 350)]
    [InlineData("steel 12", 1, 0, 0, 5)]
    [InlineData("orcs 5", 1, 1, 0, 0)]
    public void Only_what_is_missing_is_priced(string costs, float factor, float boost, int maximum, int price)
    {
        Hold("steel 10");

        Assert.Equal(price, Calculator.GetPremiumForMissingResources(new Product(costs, factor, boost, maximum)));
    }

    [Fact]
    public void Instant_items_lower_the_price_but_do_not_make_a_kind_purchasable()
    {
        // The item's id is in capitals while the cost says "seeds", so the match must ignore case.
        var item =
            Actor.Of<IInstantItem>().Answer("Amount", 6).Answer("ItemConfig", Actor.Of<IItemConfig>().Answer("Id", "SEEDS"));
        Play<IInventoryDataProvider>().Answer("GetInstantItems", new List<IInstantItem> { item.As<IInstantItem>() });
        Setters.SetPurchasableResources([Steel]);

        // The 6 instant seeds leave 4 of the 10 missing, which cost 3. The 900 money is left out
        // by this method.
        Assert.Equal(3, Calculator.GetPremiumForMissingResourcesWithoutCoinsOrResources(new Product("seeds 10, money 900")));
        // Seeds are not purchasable here, but needing 0 of them is no obstacle. Needing 1 is, even
        // though the 6 instant seeds would cover it.
        Assert.True(Calculator.CanMissingResourcesBePurchased(new Product("steel 1, seeds 0")));
        Assert.False(Calculator.CanMissingResourcesBePurchased(new Product("steel 1, seeds 1")));
    }

    /// <summary>
    /// An amount of 0 is confirmed without a question even if the player wants one. Otherwise the
    /// setting decides.
    /// </summary>
    [Theory]
    [InlineData(0, true, false)]
    [InlineData(40, false, false)]
    [InlineData(40, true, true)]
    public void Spending_asks_only_when_the_player_wants_it(int amount, bool wantsQuestion, bool isAsked)
    {
        Spend(amount, wantsQuestion);

        if (isAsked)
        {
            // While the question is open nothing may be confirmed; accepting it by hand then leads
            // to the same outcome as the unasked cases.
            Assert.Empty(calls);
            Assert.IsType<PremiumConfirmationParams>(Assert.Single(opened)).OnAccept();
        }

        Assert.Equal(["confirmed"], calls);
        // The handler only confirms. It takes no diamonds itself, so all 40 are still there.
        Assert.Equal(40, Resources.GetResourceByType(Premium));
    }

    [Fact]
    public void Too_few_diamonds_lead_to_the_shop_and_buy_nothing()
    {
        Spend(50, wantsQuestion: false);

        // Holding 40 against a price of 50 makes the popup ask for the 10 that are missing.
        var popup = Assert.IsType<ConfirmationPopupParam>(Assert.Single(opened));
        Assert.Equal("You need 10 more Diamonds to buy this. Do you wish to buy more?", popup.Message);
        popup.OnConfirm!();
        // The order counts: the leaving callback runs first, then resource querying is switched
        // on, and only then does the shop open. "confirmed" must not appear.
        Assert.Equal(["leaving", "query True", "shop"], calls);
    }

    /// <summary>
    /// Binds the commands to the spy before the handler is fetched, so that no real window or shop
    /// opens. The player always holds 40 diamonds, against which callers choose their amounts.
    /// </summary>
    private void Spend(int amount, bool wantsQuestion)
    {
        Play<ISettingsModelDataProvider>().Answer("ShouldShowDiamondConfirmation", wantsQuestion);
        Rebind(container =>
        {
            var spy = new Spy(calls, opened);
            container.Bind<Spy>().ToInstance(spy);
            container.BindCommand<OpenDialogCommand>().To((Spy c) => c.Open);
            container.BindCommand<OpenPremiumShopCommand>().To((Spy c) => c.OpenShop);
            container.BindCommand<SetResourceQueryingForNextPurchaseCommand>().To((Spy c) => c.Query);
        });
        Hold("premium 40");
        Client.Get<IPremiumHandler>().Spend(amount, () => calls.Add("confirmed"), null, () => calls.Add("leaving"), true);
    }

    /// <summary>
    /// Shares its two lists with the test, so calls from the commands and from the handler's
    /// callbacks land in one sequence.
    /// </summary>
    private sealed class Spy(List<string> calls, List<object?> opened)
    {
        public void Open(DialogData data, Action<OpenedDialogData>? callback) => opened.Add(data.DialogParams);

        public void OpenShop() => calls.Add("shop");

        public void Query(bool query) => calls.Add($"query {query}");
    }

    /// <summary>
    /// The defaults are neutral: factor and boost of 1 leave the price unchanged and a maximum of 0
    /// sets no cap.
    /// </summary>
    private sealed class Product(string costs, float factor = 1, float boost = 1, int maximum = 0) : PremiumPurchasable
    {
        public override ResourceCollection GetResourceCosts() => Amounts(costs);

        public override float GetPremiumCostFactor() => factor;

        public override int GetMaxPremiumValue() => maximum;

        public override float GetExpectedBoost() => boost;
    }
}
