using System.Globalization;
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Accounts.AbTests;
using Tessary.Client.Core.Accounts.Validation;
using MarketWorld = Tessary.Client.Core.Accounts.World;

namespace Tessary.Client.Tests.Core.Accounts;

public sealed class AccountRulesTests : StageTest
{
    [Theory]
    [InlineData("en-GB", "en")]
    [InlineData("en-CA", "us")]
    [InlineData("en", "en")]
    [InlineData("pt-BR", "br")]
    [InlineData("pt-PT", "pt")]
    [InlineData("de-AT", "de")]
    [InlineData("sv-SE", "se")]
    [InlineData("ja-JP", "en")]
    public void A_new_installation_starts_on_the_market_of_its_language(string culture, string market)
    {
        Host.Desktop.Language = new CultureInfo(culture);
        Assert.Equal(market, Market.GetMarketOrFallback("xa").Id);
    }

    [Fact]
    public void Players_are_offered_the_live_markets_and_the_beta_market()
    {
        Assert.Equal(
            "br cz de dk es en fi fr gr hu it nl no pl pt ro ru se sk tr us zz", string.Join(' ', Market.GetAllMarkets()));
        Assert.Same(Market.EN_MARKET, Market.GetMarketById("xa"));
        Assert.EndsWith("/brix/en/privacy", Market.BETA_MARKET.PrivacyPolicyUri);
        Assert.Equal(Market.EN_MARKET.AccountDeletionUri, Market.BETA_MARKET.AccountDeletionUri);
        Assert.All(Market.GetAllMarkets(), market => Assert.NotNull(Host.Stage.Assets.Load<Sprite>($"ui/flags/{market.IconId}")));
    }

    [Fact]
    public void The_last_of_the_best_worlds_is_recommended_to_those_without_a_city()
    {
        MarketWorld[] worlds = [.. new[] { "a", "best", "better", "d" }.Select(id =>
            new MarketWorld(new LoginWorldVO { id = id, name = id, best = id[0] == 'b' }, Locale.en_DK))];
        CurrentMarket With(params MarketWorld[] registered) => new(null!, worlds, registered, "mid");

        Assert.Equal(("better", "better"), (With().GetPlayNowWorld()?.Id, With().GetPreselectedWorld()?.Id));
        Assert.Equal((null, "d"), (With(worlds[3]).GetPlayNowWorld()?.Id, With(worlds[3]).GetPreselectedWorld()?.Id));
    }

    [Theory]
    [InlineData("Ann.o'Nym+1@Mail.example", true)]
    [InlineData("\"a b\"@mail.example", true)]
    [InlineData("a@[10.0.0.1]", true)]
    [InlineData("", false)]
    [InlineData("a..b@mail.example", false)]
    [InlineData("a.@mail.example", false)]
    [InlineData("a b@mail.example", false)]
    [InlineData("a@mail.e", false)]
    [InlineData("a@mail.abcdefghijklmnopqrstuvwxy", false)]
    [InlineData("a@mail.example\n", false)]
    public void E_mail_addresses_are_checked(string address, bool isValid) =>
        Assert.Equal(isValid, !new EmailAddressFormatValidator().ValidateEmail(address).HasError);

    [Theory]
    [InlineData("sixsix", "")]
    [InlineData("", "The password must have at least 6 characters.")]
    [InlineData("ALDER", "The password cannot be the same as your name.\nThe password must have at least 6 characters.")]
    [InlineData("passWORD", "Your password cannot be called Password")]
    public void Passwords_are_checked(string password, string errors) => Assert.Equal(
        errors,
        AccountCreationHelper.ListErrors(AccountCreationHelper.ValidatePassword(
            password,
            [new PasswordEqualsUsernameValidator(
                "Alder"), new PasswordLengthValidator(), new PasswordNameIsPasswordValidator()])));

    [Fact]
    public void An_installation_joins_a_test_once_and_the_groups_are_about_even()
    {
        InstallIdHelper.Setup();
        using var container = new Container { MakeStandIn = StandIns.Of };
        container.BindSignal<PreLoginABTestAssignedSignal>();
        var (model, assigned) = (new PreLoginABTestModel(), 0);
        var tests = new PreLoginABTestDataProvider(model, new Splitmix64RandomHashService());
        var registrations = new PreLoginRegistrationDataManipulator(
            tests, model, model, container.Resolve<PreLoginABTestAssignedSignal.Trigger>());
        container.Resolve<PreLoginABTestAssignedSignal>().Listen((_, _) => assigned++);
        var inTestGroup = Enumerable.Range(0, 2000).Select(i => new PreLoginABTestID($"t{i}"))
            .Where(test => tests.GetABTestGroup(test) == "test").ToList();
        Assert.InRange(inTestGroup.Count, 850, 1150);
        Assert.False(tests.IsInAbTest(inTestGroup[0]));

        registrations.SaveRegisteredTest(inTestGroup[0], InstallIdHelper.InstallId!);
        registrations.SaveRegisteredTest(inTestGroup[0], InstallIdHelper.InstallId!);
        Assert.Equal((true, 1), (tests.IsInAbTest(inTestGroup[0]), assigned));
    }
}
