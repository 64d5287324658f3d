namespace Tessary.World.Features;

/// <summary>
/// One thing that a quest asks for. Only goals with <see cref="CurrentProgress"/> count what the player did before the quest.
/// </summary>
/// <param name="Icon">The name of a picture in the client's <c>ui/quests/sc_icons</c>, or the id of a resource.</param>
internal sealed record Goal(string Icon, int Amount, Func<City, string> Text)
{
    private const string HowToResearch = "Open your research and fill a technology with knowledge points.";

    public Func<Turn, int>? CurrentProgress { get; private init; }

    public Func<Deed, int> Count { get; private init; } = _ => 0;

    /// <summary>The resource that players pay in to reach the goal; null for goals of any other kind.</summary>
    public string? PaidResource { get; private init; }

    /// <summary>The key of the building that players must build to reach the goal; null for goals of any other kind.</summary>
    public string? Builds { get; private init; }

    /// <summary>
    /// Whether the player can reach the goal at present. For example, players can win in a tournament only while one takes place.
    /// </summary>
    public Func<Turn, bool> IsWithinReach { get; private init; } = _ => true;

    /// <summary>By how much the amount is multiplied, depending on the chapter.</summary>
    private Func<int, int> Growth { get; init; } = _ => 1;

    /// <summary>Tells the player how to reach the goal.</summary>
    public Func<City, string?> Hint { get; private init; } = _ => null;

    /// <summary>Whether this world has the feature that the goal needs. Quests with an impossible goal are left out.</summary>
    public bool IsPossible { get; private init; } = true;

    /// <summary>The same goal with an amount that is right for a city in that chapter.</summary>
    public Goal In(int chapter) => this with { Amount = Amount * Math.Max(1, Growth(chapter)) };

    public static Goal Own(string design, int count = 1, int level = 1) =>
        new(level > 1 ? "quest_sc_upgrade" : "quest_sc_build", count, city => level > 1
            ? $"Upgrade to level {level}: {NameOf(design, city)}"
            : $"Build: {NameOf(design, city)}")
        {
            Builds = level > 1 ? null : design,
            CurrentProgress = turn => turn.City.Buildings.Count(
                building => building.Blueprint.Design.Key == design && building.Finished?.Level >= level),
            Hint = city => MissingFor(Blueprints.Get(city.People, design, level), city) is { } technology
                ? $"Research {technology.Name} first."
                : level > 1 ? "Open the building and choose to upgrade it." : "You find it in the buildings menu.",
        };

    public static Goal Gather(string resource, int amount) => new(resource, amount, _ => $"Collect: {NameOf(resource)}")
    {
        Count = deed => deed is Collected && deed.Subject == resource ? deed.Amount : 0,
        Growth = GrowthOf(resource),
        Hint = _ => "Click the buildings that have something ready.",
    };

    /// <summary>Counts how often something was collected, and not how much.</summary>
    public static Goal Harvest(Role role, int times) => new(
        role switch { Role.Residence => Resources.Money, Role.Workshop => Resources.Supplies, _ => "quest_sc_produce" },
        times, _ => role switch
        {
            Role.Residence => "Collect from residences",
            Role.Workshop => "Collect from workshops",
            _ => "Collect from manufactories",
        })
    {
        Count = deed => deed is Collected { Building: { HoldsRest: false } building } && building.Blueprint.Role == role ? 1 : 0,
        Hint = _ => "Click the buildings that have something ready.",
    };

    /// <summary>The goal to hand over a resource, all at once or in parts.</summary>
    public static Goal Give(string resource, int amount) => new(resource, amount, _ => $"Pay in: {NameOf(resource)}")
    {
        PaidResource = resource,
        Growth = GrowthOf(resource),
    };

    /// <summary>
    /// The goal to give orders. It is only for the first quests of the story, which new players finish without waiting. For any
    /// other quest, players could give orders, collect the reward, and call the orders off.
    /// </summary>
    public static Goal Order(Role role, int amount) => new(
        role switch { Role.Barracks => "quest_sc_army", Role.Academy => "quest_sc_spell", _ => "quest_sc_produce" }, amount,
        _ => role == Role.Barracks ? "Start training troops" : "Start orders in your workshops")
    {
        Count = deed => deed is Ordered ordered && ordered.Building.Blueprint.Role == role ? deed.Amount : 0,
        Growth = role == Role.Barracks ? Slowly : _ => 1,
        Hint = _ => role == Role.Barracks
            ? "Open the barracks and choose whom to train."
            : "Open an idle building and choose what it shall make.",
    };

    /// <summary>The goal to collect ordered products. Counts each troop and spell, but a workshop's yield once.</summary>
    public static Goal Fetch(Role role, int amount) => Order(role, amount) with
    {
        Text = _ => role switch
        {
            Role.Barracks => "Collect trained troops",
            Role.Academy => "Collect finished spells",
            _ => "Collect finished workshop orders",
        },
        Count = role == Role.Workshop
            ? Harvest(role, amount).Count
            : deed => deed is Collected collected && collected.Building.Blueprint.Role == role ? deed.Amount : 0,
    };

    public static Goal Spend(string resource, int amount) => new(resource, amount, _ => $"Spend: {NameOf(resource)}")
    {
        Count = deed => deed is Spent && deed.Subject == resource ? deed.Amount : 0,
        Hint = city => resource != Resources.Knowledge ? null
            : HasResearchedAll(city) ? "Give them to an Ancient Wonder, your own or a neighbor's."
            : HowToResearch,
    };

    public static Goal Learn(int technologies) => new("quest_sc_research", technologies, _ => "Complete technologies")
    {
        Count = deed => deed is Researched ? 1 : 0,
        Hint = _ => HowToResearch,
        IsWithinReach = turn => !HasResearchedAll(turn.City),
    };

    public static Goal Learn(string technology) =>
        new("quest_sc_research", 1, _ => $"Research: {Technologies.All.First(each => each.Key == technology).Name}")
        {
            CurrentProgress = turn => turn.City.Researched.Contains(technology) ? 1 : 0,
            Hint = _ => HowToResearch,
        };

    public static Goal Reach(int chapter) =>
        new("quest_sc_chapter", 1, _ => $"Reach the chapter “{Chapter.All[chapter - 1].Name}”")
        {
            CurrentProgress = turn => Research.ChapterOf(turn.City) >= chapter ? 1 : 0,
            Hint = city => city.OpenGates.Contains(chapter)
                ? $"Research {Technologies.All.First(technology => technology.Chapter == chapter).Name} first."
                : "Research your way there. Complete provinces on the world map to open the gate.",
        };

    public static Goal Scout(int provinces) => new("quest_sc_scout", provinces, _ => "Scout provinces")
    {
        CurrentProgress = turn => turn.City.Provinces.Count,
        Hint = _ => "Open the world map and choose a neighboring province.",
        IsPossible = Serves<RequestWorldMapScoutServiceStartScouting>(),
    };

    public static Goal Win(int encounters) => new("quest_sc_encounter", encounters, _ => "Win encounters")
    {
        Count = deed => deed is Solved ? 1 : 0,
        Hint = _ => "Open a scouted province and deal with those you meet there.",
        IsPossible = Serves<RequestBattlefieldServiceInstantBattle>(),
    };

    /// <summary>The goal to win encounters in a tournament.</summary>
    public static Goal Joust(int encounters) => new("quest_sc_tournament", encounters, _ => "Win in the tournament")
    {
        Count = deed => deed is Solved && deed.Subject.StartsWith("tournament") ? 1 : 0,
        Hint = city => HowTo(GameParts.Tournaments, "The bar at the top of the world map leads to the tournament.", city),
        IsPossible = Serves<RequestTournamentServiceGetProvincesOverview>(),
        IsWithinReach = turn => turn.Player.Fellowship != 0 && turn.Calendar.Running(Recurring.Tournament) is not null,
    };

    /// <summary>The goal to win encounters in a spire.</summary>
    public static Goal Climb(int encounters) => new("quest_sc_spire", encounters, _ => "Win in the spire")
    {
        Count = deed => deed is Solved && deed.Subject.StartsWith("spire") ? 1 : 0,
        Hint = city => HowTo(GameParts.Spire, "Click the spire beside your city.", city),
        IsPossible = Serves<RequestSpireServiceGetEncounter>(),
    };

    public static Goal Expand(int squares) => new("quest_sc_expansion", squares, _ => "Place expansions")
    {
        CurrentProgress = turn => turn.City.Expansions.Values.Sum(),
        Hint = _ => "Research and completed provinces earn expansions. They are in the buildings menu.",
    };

    public static Goal Trade(int goods) => new("quest_sc_trade", goods, _ => "Trade away goods")
    {
        Count = deed => deed is Traded ? deed.Amount : 0,
        Growth = Slowly,
        Hint = city => HowTo(GameParts.Neighbourhood, "Open your trader. Take an offer there, or make one.", city),
        IsPossible = Serves<RequestTradeServiceAcceptPlayerTrade>(),
    };

    public static Goal Help(int times) => new("quest_sc_help", times, _ => "Help other cities")
    {
        Count = deed => deed is Helped ? 1 : 0,
        Hint = city => HowTo(GameParts.Neighbourhood, "Click a neighbor on the world map, and then the heart.", city),
        IsPossible = Serves<RequestNeighbourlyHelpServicePerformHelp>(),
    };

    public static Goal Belong() => new("quest_sc_fellowship", 1, _ => "Join or found a fellowship")
    {
        CurrentProgress = turn => turn.Player.Fellowship != 0 ? 1 : 0,
        Hint = city => HowTo(GameParts.Fellowships, "Click the flag beside your name.", city),
        IsPossible = Serves<RequestGuildServiceSendApplication>(),
    };

    /// <summary>The goal to spend the tokens of a currency event, in whatever way that event is played.</summary>
    public static Goal Celebrate(int times) => new("quest_sc_eventdaily", times, _ => "Join in at a festival")
    {
        Count = deed => deed is Spent { Subject: EventChest.Currency } ? 1 : 0,
        Hint = _ => "While there is a festival, its picture under your name leads there.",
    };

    public static Goal Craft(int recipes) => new("quest_sc_craft", recipes, _ => "Craft something")
    {
        Count = deed => deed is Crafted ? 1 : 0,
        Hint = city => HowTo(GameParts.Crafting, "Open your academy and choose what to craft.", city),
        IsPossible = Serves<RequestCraftServiceStartCrafting>(),
        IsWithinReach = turn => turn.City.Has(GameParts.Crafting),
    };

    /// <summary>The goal to finish buildings of any kind except streets.</summary>
    public static Goal Build(int count) => new("quest_sc_build", count, _ => "Finish any construction")
    {
        Count = deed => deed is Built { Building.Blueprint.Role: not Role.Street } ? 1 : 0,
        Hint = _ => "You find it in the buildings menu.",
    };

    /// <summary>The goal to finish buildings that provide culture.</summary>
    public static Goal Beautify(int count) => Build(count) with
    {
        Text = _ => "Finish something beautiful",
        Count = deed => deed is Built { Building.Blueprint: { Role: not Role.Street, Culture: > 0 } } ? 1 : 0,
    };

    private static bool HasResearchedAll(City city) =>
        Array.TrueForAll(Technologies.All, each => city.Researched.Contains(each.Key));

    private static int Slowly(int chapter) => chapter / 3;

    private static Func<int, int> GrowthOf(string resource) =>
        resource is Resources.Money or Resources.Supplies ? chapter => chapter * (chapter + 1) / 6 : Slowly;

    private static bool Serves<TRequest>() => Dispatcher.Methods.ContainsKey(typeof(TRequest));

    private static string NameOf(string resource) => Resources.Records().First(record => record.id == resource).name;

    private static string NameOf(string design, City city) => Blueprints.Get(city.People, design).Design.Name;

    /// <summary>The hint or, if the part of the game is not open yet, the technology that opens it.</summary>
    private static string HowTo(string part, string hint, City city) => city.Has(part)
        ? hint
        : $"Research {Technologies.All.First(each => each.Opens.Contains(part)).Name} first.";

    private static Technology? MissingFor(Blueprint blueprint, City city) => Enumerable.Range(1, blueprint.Level)
        .Select(level => Technologies.Unlocking(Blueprints.Get(city.People, blueprint.Design.Key, level)))
        .FirstOrDefault(technology => technology is not null && !city.Researched.Contains(technology.Key));
}
