/*
 * Checks the central resource model: stock, capacities, change signals, resource sets, names and
 * the warning about overflowing storage. Tests put in state through the helpers or the setters and
 * read it through the model's query side. Sets and names are settled when the city start-up signal
 * fires, so sets must be defined before it. Logging out clears the stock, the caps and the
 * configurations.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Relics;

namespace Tessary.Client.Tests.Game;

public sealed class ResourcesModelTests : ModelTest
{
    [Theory]
    [InlineData(50, 20, 0, false)]
    [InlineData(80, 20, 0, false)]
    [InlineData(90, 10, 10, false)]
    [InlineData(100, 0, 20, true)]
    [InlineData(130, 0, 50, true)]
    public void Twenty_more_against_a_capacity_of_a_hundred(int held, int fits, int excess, bool isFull)
    {
        // From 90, ten of the twenty fit and ten exceed. From 130 nothing fits, and the excess is
        // 130 + 20 - 100 = 50, so what is already over the cap counts too. Money is far over its
        // own cap but not part of the incoming amounts, so it must not affect the result.
        Hold($"steel {held}, money 500", caps: "steel 100, money 10");
        var incoming = Amounts("steel 20, seeds 5");

        Assert.Equal(isFull, Resources.IsCapReached(Steel));
        Assert.Equal(fits, Resources.GetCappedAdditionalAmount(Steel, 20));
        // A kind with no room disappears from the result instead of staying at 0, and seeds, which
        // have no cap, pass in full.
        Assert.Equal(fits > 0 ? $"steel {fits}, seeds 5" : "seeds 5", Text(Resources.GetActualResourcesAfterCap(incoming)));
        Assert.Equal(excess > 0 ? $"steel {excess}" : "", Text(Resources.GetExceedingResources(incoming)));
        Assert.Equal(excess == 0, Resources.HasEnoughStorageFor(incoming));
    }

    [Fact]
    public void A_capped_kind_that_the_server_leaves_out_has_no_room_but_raises_no_warning()
    {
        // The configurations tell which kinds are capped at all. Supplies are among them but have
        // no cap in the record, so they count as full, yet neither the storage check nor the
        // requirement check objects to them.
        Setters.UpdateResourceCaps(Record("money 100"), Resources.GetAllResourceConfigurations());

        Assert.True(Resources.IsCapReached(Supplies));
        Assert.False(Resources.IsCapReached(Steel));
        Assert.True(Resources.HasEnoughStorageFor(Amounts("supplies 5")));
        // A requirement equal to the cap is allowed, and 101 against 100 is not.
        Assert.False(Resources.HasRequirementsExceedingResourceCaps(Amounts("supplies 5, money 100")));
        Assert.True(Resources.HasRequirementsExceedingResourceCaps(Amounts("money 101")));
    }

    [Fact]
    public void Every_change_is_announced_once_with_its_kinds()
    {
        Hold("steel 4, marble 9, culture -5");
        List<string> heard = [];
        Client.Get<ResourcesUpdateSignal>().Listen(types => heard.Add(string.Join(' ', types)));

        // No amount changes here, but the signal still fires once with an empty list. Marble is
        // absent from the record and keeps its 9.
        Setters.UpdateCurrentResources(Record("steel 4, money 0"));
        Setters.UpdateCurrentResources(Record("steel 4, money 3"));
        // Takes at most what is there: steel stops at 0 instead of -6, and culture stays at -5
        // because there is nothing to take. All three kinds are announced even so.
        Setters.DeductOnlyAvailableResources(Amounts("steel 10, marble 5, culture 1"));
        // Unlike the call above, this one may go below zero: 3 - 5 leaves money at -2.
        Client.Get<IResourceModelFaker>().DeductResource(Money, 5);

        Assert.Equal(["", "money", "steel marble culture", "money"], heard);
        Assert.Equal(
            "marble 4, steel 0, money -2, culture -5, seeds 0",
            Text(Resources.GetResourcesByType(Marble, Steel, Money, ResourceType.CULTURE, Seeds)));
    }

    [Fact]
    public void Sufficiency_can_overlook_premium()
    {
        Hold("steel 4");

        Assert.False(Resources.HasEnoughResourcesFor(Amounts("steel 4, premium 1")));
        Assert.True(Resources.HasEnoughResourcesExceptPremiumFor(Amounts("steel 4, premium 1")));
        Assert.False(Resources.HasEnoughResourcesExceptPremiumFor(Amounts("steel 5")));
    }

    [Fact]
    public void The_start_up_orders_the_sets_and_names_the_event_currency()
    {
        var config = new CurrencyEventConfig(
            new() { id = "oaks", currencies = [new() { id = "event_currency_1", name = "Acorns" }] });
        Play<ICurrencyEventConfigDataProvider>().Answer("IsInitialized", true);
        Play<ICurrencyEventDataProvider>().Answer("IsEventActive", true)
            .Answer("GetActiveEventConfig", config);
        DefineSets("goods planks unurium steel seeds marble money", "decay");

        // The sets and the event's configuration have to be in place before this signal, which
        // triggers the processing checked below.
        Client.Get<CityStartupProcessedSignal.Trigger>().Fire();

        // The result has its own order, not the one in which the set was defined, and unurium is
        // left out.
        Assert.Equal([Seeds, Money, Marble, Steel, Planks], Resources.GetResourceSet(ResourceSetId.BASIC_GOODS));
        Assert.Contains(Steel, Resources.GetPurchasableResources());
        Assert.Equal("Acorns", Resources.GetResourceNameForResourceType(ResourceType.EVENT_CURRENCY));
        // A kind whose name cannot be resolved shows question marks and is reported.
        Assert.Equal("???", Resources.GetResourceNameForResourceType(ResourceType.EVENT_PAYBACK));
        Assert.Empty(Resources.GetResourceSet(ResourceSetId.DECAY));
        string[] reports =
        [
            "EmptyResourceSetVO", "MissingResourceConfigForResourceSet", "UnableToResolveResourceName", "UnknownResourceSetAsked",
        ];
        // Requires these four reports but tolerates others, as it subtracts the recorded names
        // from the expected ones.
        Assert.Empty(reports.Except(Client.Tracker.ErrorNames));
    }

    [Fact]
    public void Ordinals_follow_the_display_sets_and_strangers_come_last() =>
        Assert.Equal([0, 3, 7, 8], new[] { Money, Steel, Seeds, ResourceType.ORCS }.Select(Resources.GetOrderedResourceOrdinal));

    [Fact]
    public void A_logout_forgets_the_stock()
    {
        Hold("steel 4", caps: "steel 4");

        LogOut();

        Assert.Equal(0, Resources.GetResourceByType(Steel));
        Assert.Null(Resources.GetCapForResource(Steel));
        Assert.Empty(Resources.GetAllResourceConfigurations());
    }

    [Fact]
    public void Placeholders_follow_the_chain_from_the_boosted_good()
    {
        var relic = new Relic(new RelicVO { relic_id = "planks", quality = 1 });
        // Planks are the boosted good of quality 1, so the first placeholder stands for them and
        // the next two for the goods that follow, marble and then steel.
        relic.SetBoostInformation(Planks, ResourceCategory.COMMON);
        var relics = Actor.Of<IRelicsModelDataProvider>().Answer("GetBoostProductionRelics", new List<Relic> { relic });

        // Links the static placeholders, so the comparisons below hold only after this call.
        ResourceType.SetupDynamicResources(Resources, relics.As<IRelicsModelDataProvider>());

        Assert.Equal(Planks, ResourceType.DynamicTypes.BOOSTED_GOOD_LVL_1);
        Assert.Equal(Marble, ResourceType.DynamicTypes.BOOSTED_GOOD_LVL_1_PLUS_1);
        Assert.Equal(Steel, ResourceType.DynamicTypes.BOOSTED_GOOD_LVL_1_PLUS_2);
    }

    [Fact]
    public void The_storage_warning_names_at_most_three_kinds_that_overflow()
    {
        // Money already exceeds its cap, so its room has to read as 0 and not as -40.
        Hold("marble 900, money 50", caps: "steel 100, marble 1000, money 10, supplies 5, planks 5");
        var messages = Client.Get<StorageExceedingMessageProvider>();

        // Marble has room for 1000 - 900 = 100. Steel fits completely and is not mentioned.
        Assert.Equal(
            "Do you really want to collect now? You will only get 100 of 300 Marble.",
            messages.GetCollectMessage(Amounts("marble 300, steel 50")));
        // Four kinds overflow, and marble as the fourth is left out of the sentence.
        Assert.Equal(
            "Do you really want to cancel? You will only get 0 of 7 Coins and 5 of 6 Supplies and 5 of 8 Planks.",
            messages.GetCancelMessage(Amounts("money 7, supplies 6, planks 8, marble 300")));
    }
}
