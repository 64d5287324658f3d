using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop;
using Tessary.Client.Game.Shop.Offers;
using Tessary.Client.Game.Shop.Payment;
using Tessary.Client.Game.Shop.Window;
using Tessary.Client.Game.Social.Players;
using Tessary.World;
using Tessary.World.Faults;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

/// <summary>Buys diamonds for play money, in a real world.</summary>
public sealed class ShopJourneyTests : IDisposable
{
    private const string SeasonPass = "season_pass_offer";

    private readonly Mayor mayor = new(StartingWorld.Advanced);

    private int Diamonds => mayor.Has(ResourceType.PREMIUM);

    private ShopStates Store => mayor.Get<IShopService>().CurrentState;

    [Fact]
    public void What_is_paid_for_arrives_and_the_shop_closes()
    {
        var before = Diamonds;
        OpenShop();
        mayor.Player.Photograph("shop");
        Assert.Contains("Bonus of the week", mayor.Client.Find<CashShopBannerView>().Node.Read());

        Buy("diamonds_4");
        mayor.Player.Photograph("shop-till");
        mayor.Player.Click("successful");
        mayor.Player.See(DialogConstants.PaymentSuccessPopup);
        mayor.Player.Photograph("shop-success");
        mayor.Player.Click("actionButton");

        mayor.Player.Until(() => !mayor.Get<IDialogModelDataProvider>().HasOpenDialog(DialogConstants.ShopWindow));
        Assert.Equal(before + 1200 + Product("diamonds_4").BonusDiamonds, Diamonds);
        mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void A_store_that_failed_when_the_game_started_gets_another_chance_when_the_shop_opens()
    {
        var store = new MockProviderSimulations { Settings = MockSimulations.FailInitialization };
        using var player = Core.Accounts.Player.New(rebind: container => container.Bind<IPaymentService>().ToMethod(_ =>
        {
            var service = new PaymentService();
            service.RegisterProvider(new MockProviderWrapper(container.Resolve<INativeBridge>(), store));
            return service;
        }));
        player.Client.Get<CloseAllDialogsCommand>().Execute();
        player.Click("buttonSelectHumans");
        player.Reach(GameStateId.City);
        store.Settings = MockSimulations.None;

        player.Click("premium");

        player.Until(() => player.Client.Get<IShopService>().CurrentState == ShopStates.Opened);
    }

    [Fact]
    public void Products_have_their_own_pictures_and_packages_without_one_are_not_sold()
    {
        OpenShop();
        var images = mayor.Get<ICashProductsImagesProvider>();

        Assert.Equal("diamonds_4", images.GetSpriteForProduct(Product("diamonds_4"))?.Name);
        Assert.Equal("package_2", images.GetSpriteForProduct(Product("package_scholar"))?.Name);
        Assert.False(mayor.Get<CashShopPackagesWhitelist>().IsValidProduct("package_of_tomorrow"));
    }

    [Fact]
    public void The_last_group_can_be_brought_into_view_however_short()
    {
        // The Season Pass is sold from the fifth day on.
        mayor.Wait(4 * 86_400);
        mayor.Player.Until(() => mayor.Get<IShopOfferModelDataProvider>().GetOfferByOfferId(SeasonPass) is not null);
        OpenShop();
        var shop = mayor.Client.Find<CashShopContentMediator>();
        mayor.Player.Until(() => mayor.Get<IPremiumShopModelDataProvider>().GetAllCashShopGroups().Count == 3);

        shop.DisplayGroupForOffer(SeasonPass);
        mayor.Client.Host.RunFor(1);
        mayor.Player.Photograph("shop-season-pass");

        Assert.Equal(2, shop.Node.GetAllInChildren<RecyclerScrollview>().Single().ActiveItem);
    }

    [Fact]
    public void The_end_of_the_list_shows_the_whole_last_group()
    {
        OpenShop();
        var list = mayor.Client.Find<CashShopContentMediator>().Node.GetInChildren<ScrollView>()!;

        list.HorizontalNormalizedPosition = 1;
        mayor.Client.Host.RunFor(0.5);

        var last = list.Node.GetAllInChildren<CashShopGroupMediator>()[^1];
        Assert.Contains("Daily Gift", last.Node.Read());
        Assert.True(last.Node.WorldRect.XMin >= list.Viewport.WorldRect.XMin);
    }

    [Fact]
    public void A_product_that_comes_into_the_open_shop_has_a_price()
    {
        OpenShop();
        var (setters, model) = (mayor.Get<IPremiumShopModelSetters>(), mayor.Get<IPremiumShopModelDataProvider>());
        setters.SetPaymentProducts([model.GetPaymentProduct("diamonds_1")!]);

        mayor.Client.World.Visit(
            mayor.Get<IOwnPlayerModelDataProvider>().Id,
            turn =>
                turn.Responses.Add(
                    new ResponseCashShopServiceGetProducts { ResponseData = CashShopService.GetProducts(turn, new()) }));

        mayor.Player.Until(() => model.GetPaymentProduct("diamonds_4") is not null && Store == ShopStates.Opened);
        Assert.NotEqual("", Product("diamonds_4").LocalizedPrice);
        Buy("diamonds_4");
    }

    [Fact]
    public void A_cancelled_purchase_costs_nothing_and_leaves_the_shop_open()
    {
        var before = Diamonds;
        OpenShop();

        Buy("diamonds_1");
        mayor.Player.Press(Key.Escape);
        mayor.Player.Until(() => Store == ShopStates.Opened);

        mayor.Player.See(DialogConstants.ShopWindow);
        Assert.True(mayor.Player.CanUse("buyButton"));
        Assert.Equal(before, Diamonds);
    }

    [Fact]
    public void An_error_that_comes_while_the_till_waits_can_be_answered()
    {
        OpenShop();
        Buy("diamonds_1");
        mayor.Faults.Refuse("QuestService", 500);
        mayor.Get<IQuorMessenger>().SendBackendMessage(new RequestQuestServiceGetUpdates());

        mayor.Player.Click("buttonComponent");

        mayor.Player.Until(() => !mayor.Get<IDialogModelDataProvider>().HasOpenDialog(DialogConstants.PaymentSimulation));
        mayor.Player.Reach(GameStateId.City);
    }

    [Fact]
    public void A_late_payment_arrives_once_when_the_game_starts_anew()
    {
        var before = Diamonds;
        OpenShop();
        Buy("diamonds_1");
        mayor.Player.Click("failedSlow");
        mayor.Player.See(DialogConstants.PaymentPurchaseErrorPopup);
        var paid = before + 100 + Product("diamonds_1").BonusDiamonds;
        Assert.Equal(before, Diamonds);

        for (var start = 0; start < 2; start++)
        {
            mayor.Client.Restart();
            mayor.Player.Reach(GameStateId.City);
            mayor.Player.Until(() => Store == ShopStates.Connected);
            mayor.Client.Host.RunFor(1);
            Assert.Equal(paid, Diamonds);
        }
    }

    [Theory]
    [InlineData("PlayMoneyService.pay", true)]
    [InlineData("PlayMoneyService.consume", false)]
    [InlineData("PlayMoneyService.consume", true)]
    public void What_was_paid_when_the_program_ended_arrives_once(string step, bool hasReachedWorld)
    {
        var before = Diamonds;
        OpenShop();
        Buy("diamonds_1");
        var paid = before + 100 + Product("diamonds_1").BonusDiamonds;
        var cut = hasReachedWorld ? mayor.Faults.Hold(step) : mayor.Faults.DropRequest(step, FaultSwitches.Always);
        mayor.Player.Click("successful");
        mayor.Player.Until(() => cut.Reached.IsCompleted);

        for (var start = 0; start < 2; start++)
        {
            mayor.Client.Restart(_ => cut.Release());
            mayor.Player.Reach(GameStateId.City);
            mayor.Player.Until(() => Store == ShopStates.Connected);
            mayor.Player.Until(() => Diamonds == paid);
            mayor.Client.Host.RunFor(1);
            Assert.Equal(paid, Diamonds);
        }
    }

    [Fact]
    public void A_purchase_during_which_the_world_ends_goes_on_when_it_is_back()
    {
        var before = Diamonds;
        OpenShop();
        Buy("diamonds_1");
        var paid = before + 100 + Product("diamonds_1").BonusDiamonds;
        var cut = mayor.Faults.DropReply("PlayMoneyService.consume");
        mayor.Player.Click("successful");
        mayor.Player.Until(() => cut.Reached.IsCompleted);

        mayor.Player.RestartWorld();
        mayor.Player.See(DialogConstants.PaymentSuccessPopup);

        mayor.Player.Until(() => Diamonds == paid);
        mayor.ExpectTheWorldToAgree();
    }

    [Fact]
    public void A_declined_payment_is_told_and_the_shop_can_be_opened_again()
    {
        OpenShop();
        Buy("diamonds_2");
        mayor.Player.Click("failed");
        mayor.Player.See(DialogConstants.PaymentPurchaseErrorPopup);
        Assert.Equal(2, mayor.Faults.Seen("LogService.trackShopError"));
        mayor.Get<CloseAllDialogsCommand>().Execute();

        mayor.Get<OpenPremiumShopCommand>().Execute();
        mayor.Player.See(DialogConstants.ShopWindow);
        mayor.Player.Until(() => Store == ShopStates.Opened);

        Assert.True(mayor.Player.CanUse("buyButton"));
    }

    [Fact]
    public void A_shop_that_got_no_goods_asks_for_them_when_it_is_opened_again()
    {
        mayor.Faults.Refuse("CashShopService.getProducts", new ClientExceptionVO { title = "No", message = "No." });
        mayor.Get<OpenPremiumShopCommand>().Execute();
        mayor.Player.Until(() => !mayor.Get<IPremiumShopModelDataProvider>().IsRequestInProgress);
        mayor.CloseGreetings();

        mayor.Get<OpenPremiumShopCommand>().Execute();

        mayor.Player.Until(() => mayor.Player.CanUse("buyButton"));
    }

    [Fact]
    public void Whoever_leaves_the_stores_error_leaves_the_empty_shop_too()
    {
        mayor.Faults.Refuse("PlayMoneyService.getPrices", new ClientExceptionVO { title = "No", message = "No." });
        mayor.Get<OpenPremiumShopCommand>().Execute();
        mayor.Player.See(DialogConstants.PaymentShopError);

        mayor.Player.Press(Key.Escape);

        mayor.Player.Until(() => mayor.Player.Window is null);
        OpenShop();
    }

    [Fact]
    public void Offers_lead_to_their_goods_and_count_what_is_left()
    {
        mayor.Player.Until(() => mayor.Get<IInGameOffersDataProvider>().GetInGameOffers().Count > 0);
        mayor.Player.Photograph("offers");
        mayor.Get<OpenOfferCommand>().Execute(mayor.Get<IInGameOffersDataProvider>().GetOffer()!);
        mayor.Player.See(DialogConstants.InGameOffers);
        mayor.Player.Photograph("ingame-offers");
        var before = Diamonds;

        mayor.Player.Click("buyButton");
        mayor.Player.Click("acceptButton");
        mayor.Player.See(DialogConstants.RewardScreen);

        Assert.Equal(before - 150, Diamonds);
        Assert.Equal(1, mayor.Get<IInGameOffersDataProvider>().GetInGameOffers()[0].PurchaseCount);
    }

    [Fact]
    public void Land_is_cheaper_until_the_sale_ends()
    {
        var offers = mayor.Get<IShopOfferModelDataProvider>();
        var land = mayor.Get<IExpansionModelDataProvider>();
        mayor.Player.Until(offers.IsExpansionSaleOfferRunning);
        var sale = land.PremiumExpansionConfig!;
        Assert.True(sale.IsDiscounted());
        Assert.True(sale.Requirements.Costs.GetValueFor(ResourceType.PREMIUM) < sale.OriginalPrice);

        mayor.Wait(2 * 86_400 + 5);

        mayor.Player.Until(() => offers.GetExpansionSaleOffer() is null && !land.PremiumExpansionConfig!.IsDiscounted());
    }

    public void Dispose() => mayor.Dispose();

    private void OpenShop()
    {
        mayor.Player.Click("premium");
        mayor.Player.See(DialogConstants.ShopWindow);
        mayor.Player.Until(() => Store == ShopStates.Opened);
    }

    private void Buy(string id)
    {
        mayor.Get<PremiumShopBuyProductCommand>().Execute(Product(id));
        mayor.Player.See(DialogConstants.PaymentSimulation);
    }

    private ICashShopBrixProduct Product(string id) => mayor.Get<IPremiumShopModelDataProvider>().GetAllCashShopGroups()
        .SelectMany(group => group.Products).Single(product => product.ProductId == id);
}
