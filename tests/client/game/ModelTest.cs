/*
 * Gives derived tests a client whose resource models hold a small, known configuration. The client
 * starts when Client, Resources or Setters is first used, so bindings have to be registered before
 * that. Starting applies the bindings, then configures goods and sets and logs in a user. After
 * that a test sets amounts and caps as short texts and reads results back in the same notation.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Tests.Game;

/// <summary>
/// The installed client with a few goods configured and a human player, for testing what reads the core models.
/// </summary>
public abstract class ModelTest : IDisposable
{
    protected const int PlayerId = 7;

    protected static readonly ResourceType Steel = ResourceType.STEEL, Marble = ResourceType.MARBLE, Planks = ResourceType.PLANKS,
        Money = ResourceType.MONEY, Supplies = ResourceType.SUPPLIES, Seeds = ResourceType.SEEDS, Premium = ResourceType.PREMIUM;

    /// <summary>
    /// Applied once, while the client starts; an entry added later has no effect.
    /// </summary>
    private readonly List<Action<Container>> rebindings = [];

    private TestClient? started;

    /// <summary>Starts at first use, so that a test can bind its actors before.</summary>
    protected TestClient Client => started ??= Start();

    protected IResourceModelDataProvider Resources => Client.Get<IResourceModelDataProvider>();

    protected IResourcesModelSetters Setters => Client.Get<IResourcesModelSetters>();

    /// <summary>
    /// A test that never used the client does not start one just to dispose it.
    /// </summary>
    public void Dispose() => started?.Dispose();

    /// <summary>Reads "steel 5, marble -2".</summary>
    protected static ResourceCollection Amounts(string text) => new(text.Split(", ", StringSplitOptions.RemoveEmptyEntries)
        .Select(entry => entry.Split(' '))
        .Select(entry => new Resource(ResourceType.GetResourceTypeForString(entry[0]), int.Parse(entry[1]))));

    /// <summary>Writes what <see cref="Amounts"/> reads.</summary>
    protected static string Text(IEnumerable<Resource> amounts) => string.Join(", ", amounts.Select(r => $"{r.Type} {r.Value}"));

    /// <summary>
    /// Keyed by the type's name. An empty text gives an empty record, which is how Hold passes no
    /// caps.
    /// </summary>
    protected static CityResourceVO Record(string text) =>
        new() { resources = Amounts(text).ToDictionary(amount => amount.Type.GetName(), amount => amount.Value) };

    protected static CityUserDataVO User(string race = "humans", int chapter = 1, string? guestRace = null) => new()
    {
        player_id = PlayerId,
        race = race,
        user_name = "Ada",
        technologySection = new() { index = chapter, guestRace = guestRace },
    };

    protected void Rebind(Action<Container> rebind) => rebindings.Add(rebind);

    /// <summary>
    /// Binds an actor in place of the service T and returns it, so that the test can script it.
    /// Call it before the client is first used.
    /// </summary>
    protected Actor Play<T>(List<string>? calls = null) where T : class
    {
        var actor = Actor.Of<T>(calls);
        Rebind(container => container.Bind<T>().ToInstance(actor.As<T>()));
        return actor;
    }

    /// <summary>
    /// Starts the client if nothing has yet, so actors have to be bound earlier.
    /// </summary>
    protected void Hold(string amounts, string caps = "")
    {
        Setters.UpdateCurrentResources(Record(amounts));
        Setters.UpdateResourceCaps(Record(caps), []);
    }

    /// <summary>Each set is its id and its members, with blanks between. They are added to the fixture's own.</summary>
    protected void DefineSets(params string[] sets) => SetSets(Client, sets);

    protected void LogOut() => Client.Get<LogoutSignal.Trigger>().Fire();

    /// <summary>
    /// Takes the client as a parameter because Start calls it before the field is assigned; using
    /// the property there would start another client, without end.
    /// </summary>
    private static void SetSets(TestClient client, string[] more)
    {
        // The first word is the id, the rest are members: "goods planks steel marble" becomes the
        // set goods with three. A further call passes the fixture's sets and its own additions,
        // not those of an earlier call.
        string[] sets =
        [
            "money_supplies money supplies", "goods planks steel marble", "good_resources planks steel marble",
            "basic_resources premium", "resources money seeds", "goods_purchasable_for_premium steel marble",
            "instant_items blueprint", "season_pass season_xp", "event_currency event_currency_1", "units hb_lm",
            "tile_event_tools event_currency_2", .. more,
        ];
        client.Get<IResourcesModelSetters>().SetResourceSets(
        [
            .. sets.Select(set => set.Split(' ')).Select(set => new ResourceSetVO { id = set[0], resourceIds = [.. set[1..]] }),
        ]);
    }

    private TestClient Start()
    {
        var client = TestClient.Idle(container => rebindings.ForEach(rebind => rebind(container)));
        // The lower-case form becomes the id, so "Season_XP" is configured as season_xp, the
        // spelling used in the sets.
        string[] plain =
            ["Premium", "Blueprint", "Season_XP", "Event_Currency_1", "Event_Currency_2", "Hb_Lm", "Culture", "Population"];
        // Money and supplies alone have limited storage. The chains run marble, steel, planks, the
        // reverse of the order in the sets, so results sorted by one differ from the other.
        client.Get<IResourceConfigurationModelSetters>().UpdateResourceConfigurations(
        [
            new() { id = "money", name = "Coins", ratio = 0.01, limitStorage = true },
            new() { id = "supplies", name = "Supplies", ratio = 0.1, limitStorage = true },
            new() { id = "seeds", name = "Seeds", ratio = 0.75 },
            new() { id = "marble", name = "Marble", type = "common", quality = 1, chain = 1, ratio = 2.5 },
            new() { id = "steel", name = "Steel", type = "common", quality = 1, chain = 2, ratio = 2.5 },
            new() { id = "planks", name = "Planks", type = "common", quality = 1, chain = 3, ratio = 2.5 },
            .. plain.Select(name => new GoodConfigurationVO { id = name.ToLowerInvariant(), name = name }),
        ]);
        SetSets(client, []);
        client.Get<IRaceSpecificResourceModelSetter>().SetMapping([]);
        client.Get<IOwnPlayerModelSetters>().SetUserData(User());
        return client;
    }
}
