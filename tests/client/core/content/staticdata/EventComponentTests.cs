/*
 * Checks how components inside seasonal events reach their handlers, on top of the full loading
 * machinery of the base fixture. Publish puts one event with the given components on the test
 * server, Load or the redownload command fetches it, and ProcessCity releases the components that
 * wait for the city. The models behind the handlers are actors: the Spire one writes its calls
 * into spire, the others hand their first argument to Keep, which fills received.
 */
using Tessary.Api.Json;
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Core.Content.StaticData.Components;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Events.Challenges;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Spire;

namespace Tessary.Client.Tests.Core.Content.StaticData;

public sealed class EventComponentTests : StaticDataFixture
{
    private const string EventFile = "xml.events.Lanterns";

    private readonly List<string> spire = [];
    private readonly List<object?> received = [];

    [Fact]
    public void Every_kind_of_component_has_a_handler()
    {
        var registry = Container.Resolve<IStaticDataHandlerRegistry>();
        // Direct subclasses are found by reflection, so a new kind that lacks a handler makes the
        // test fail without anyone extending a list.
        var kinds = typeof(AbstractVO).Assembly.GetTypes().Where(type => type.BaseType == typeof(AbstractStaticDataComponentVO));

        Assert.All(kinds.Select(kind => (AbstractStaticDataComponentVO)Activator.CreateInstance(kind)!), component =>
            registry.GetStaticDataHandler(component)!.Handle(component));
        ProcessCity();

        Assert.Empty(Tracker.Errors);
    }

    [Fact]
    public void Some_components_wait_for_the_city_and_none_is_stopped_by_another()
    {
        Begin();
        Publish(
            new SpireCrystalRewardsComponentVO { mapId = "late" },
            new SpireItemComponentVO { subtype = "broken" },
            new AbstractStaticDataComponentVO(),
            new SpireItemComponentVO { subtype = "early", itemId = "1" });
        Load();
        // The last entry counts, because "early" stands behind the throwing and the bare base
        // component; "late" came first in the list but has not been passed on yet.
        Assert.Equal("AddSpireItem(early, 1)", spire[^1]);
        Assert.Equal(["StaticDataComponentProcessingError"], Tracker.ErrorNames);
        Assert.Equal(1, World.Faults.Seen($"/frontend/static/events/en_DK/{EventFile}_"));

        LogInAgain();
        Load();
        // The second load passed on "early" again, so that is cleared. The single line left then
        // proves that the "late" of the first login was dropped; otherwise there would be two.
        spire.Clear();
        ProcessCity();

        Assert.Equal(["AddSpireCrystal(late, )"], spire);
    }

    [Fact]
    public void A_redownload_brings_a_new_event_at_once_and_leaves_the_tables_alone()
    {
        var announced = 0;
        Container.Resolve<StaticDataDownloadedSignal>().Listen(() => announced++);
        Begin();
        Load();
        ProcessCity();
        Applied.Clear();
        Publish(new SpireCrystalRewardsComponentVO { mapId = "new" });

        Container.Resolve<RedownloadAndApplyStaticDataCommand>().Execute();
        Container.Resolve<RedownloadAndApplyStaticDataCommand>().Execute();
        Host.RunUntil(() => announced > 0);

        Assert.Contains("AddSpireCrystal(new, )", spire);
        Assert.Empty(Applied);
        // The two manifest requests are one from Load and one for both Execute calls together, so
        // a second call during a running redownload asks for nothing more.
        Assert.Equal((1, 2), (announced, World.Faults.Seen("ManifestService.getManifests")));
    }

    [Fact]
    public void Chests_and_challenge_slots_are_sorted_by_their_kind()
    {
        Begin();
        Publish(
            new ChestsComponentVO { chests = [new() { id = "plain" }, new() { id = "again", iterable = true }] },
            new ChallengeConfigComponentVO
            {
                slots = [new() { typeId = "spend" }, new() { typeId = "produce" }, new() { typeId = "sing" }],
            });
        Load();
        ProcessCity();

        // An iterable chest is in both lists: the full one comes first, then the one of iterable
        // chests alone.
        Assert.Equal(
            ["plain again", "again"],
            received.OfType<List<ChestConfig>>().Select(list => string.Join(' ', list.Select(c => c.Id))));
        // The unknown "sing" becomes 2 and leaves an error, but its slot is kept.
        Assert.Equal([1, 0, 2], received.OfType<ChallengeEventConfig>().Single().Slots.Select(slot => (int)slot.TypeId));
        Assert.Equal(["UnknownChallengeEventSlotTypeId"], Tracker.ErrorNames);
    }

    /// <summary>
    /// The base constructor calls this, which works with spire and received only because C# runs
    /// field initializers before the base constructor.
    /// </summary>
    protected override void BindNeighbours()
    {
        Actor.Bind<ISpireManipulator>(Container, spire)
            .Answer("AddSpireItem", arguments => arguments[0] is "broken" ? throw new InvalidDataException() : null);
        Actor.Bind<IChestsDataManipulator>(Container).Answer("AddChestConfigs", Keep).Answer("AddIterableChestConfigs", Keep);
        Actor.Bind<IChallengeEventConfigSetter>(Container).Answer("SetConfig", Keep);
    }

    private object? Keep(object?[] arguments)
    {
        received.Add(arguments[0]);
        return null;
    }

    private void ProcessCity() => Container.Resolve<CityStartupProcessedSignal.Trigger>().Fire();

    private void Publish(params List<AbstractStaticDataComponentVO> components) => World.Tables.Publish(
        "seasonal_event",
        "events",
        (EventFile, WireJson.SerializeToString<List<SeasonalEventStaticDataVO>>([new() { components = components }])));
}
