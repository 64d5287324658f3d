using System.Text.Json.Serialization;

namespace Tessary.World.Features;

/// <summary>Something that a player gets, such as an amount of a resource, a building or an item.</summary>
/// <param name="Type">The kind of reward, as the client knows it.</param>
/// <param name="Id">The id of the resource, item or other thing. For a building, the key of its design.</param>
internal sealed record Reward(string Type, string Id, int Amount = 1)
{
    internal const string OfResource = "resource", OfBuilding = "building", OfItem = "item", OfKit = "reward_selection_kit",
        OfPool = "weighted", OfChest = "chest", OfFlexible = "flexible_reward", OfPortrait = "avatar", OfExperience = "guild_xp",
        OfToken = "feature_token", OfEveryDay = "daily", OfRunes = "runeShard";

    /// <summary>
    /// For a building with one level for each chapter: the level that the player gets. 0 means the level of the player's current
    /// chapter.
    /// </summary>
    public int Chapter { get; init; }

    /// <summary>False for a building that this version of the game does not know.</summary>
    [JsonIgnore]
    public bool IsKnown => Type != OfBuilding || Blueprints.Find(People.Both[0], Id, Math.Max(1, Chapter)) is not null;

    /// <summary>An amount of a resource, such as coins, diamonds, relics, troops or spells.</summary>
    public static Reward Of(string resource, int amount) => new(OfResource, resource, amount);

    /// <param name="design">The key of the building's design, such as "Culture1". The building goes to the inventory.</param>
    public static Reward Building(string design, int amount = 1) => new(OfBuilding, design, amount);

    public static Reward Item(string id, int amount = 1) => new(OfItem, id, amount);

    /// <summary>A tome, from which the player picks one reward.</summary>
    public static Reward Kit(string id, int amount = 1) => new(OfKit, id, amount);

    /// <summary>A random reward from the <see cref="Features.Pool"/> with this id.</summary>
    public static Reward Pool(string id) => new(OfPool, id);

    /// <summary>A random reward from the pool that is named after the chest.</summary>
    public static Reward Chest(string id) => new(OfChest, id);

    /// <summary>
    /// A reward that depends on the player's chapter, multiplied by the amount. The id is that of a
    /// <see cref="Features.Flexible"/>.
    /// </summary>
    public static Reward Flexible(string id, int amount = 1) => new(OfFlexible, id, amount);

    /// <summary>The given amount on each of ten days.</summary>
    public static Reward EveryDay(string resource, int amount) => new(OfEveryDay, resource, amount);

    /// <summary>Rune shards of a random wonder that the player has unlocked, or broken shards if there is none.</summary>
    public static Reward Runes(int amount) => new(OfRunes, "random", amount);

    public static Reward Portrait(string id) => new(OfPortrait, id);

    /// <summary>Experience for the player's fellowship.</summary>
    public static Reward Experience(int amount) => new(OfExperience, "", amount);

    /// <summary>Unlocks the additional rewards of a season ("season_pass") or of an event ("royal_pass").</summary>
    public static Reward Token(string feature) => new(OfToken, feature);

    /// <summary>Combines equal rewards into one, and adds up their amounts.</summary>
    public static List<Reward> AddUp(IEnumerable<Reward> rewards) =>
        [.. rewards.GroupBy(each => (each.Type, each.Id))
            .Select(same => same.First() with { Amount = same.Sum(each => each.Amount) })];

    /// <summary>Describes the reward to the client.</summary>
    public RewardVO Record(City city) => Record<RewardVO>(city);

    public TRecord Record<TRecord>(City city) where TRecord : RewardVO, new() => Record<TRecord>(city.People);

    /// <summary>
    /// Describes the reward to the client. If <paramref name="people"/> is null, the record is valid for both humans and elves.
    /// </summary>
    internal TRecord Record<TRecord>(People? people) where TRecord : RewardVO, new()
    {
        // A record for both humans and elves contains a template, which the client replaces with the player's building.
        var isTemplate = people is null && Type == OfBuilding;
        return new TRecord
        {
            id = $"{Type}:{Id}",
            type = isTemplate ? OfFlexible : Type,
            subType = isTemplate ? TemplateOf(Id)
                : people is not null && Type == OfBuilding ? NameOf(people, Id) + LevelOf(Id, Chapter)
                : Id,
            amount = Amount,
        };
    }

    internal static string TemplateOf(string design) => $"building_{design}";

    internal static bool IsChapterBased(string design) => Blueprints.Get(People.Both[0], design).Design.IsChapterBased;

    /// <summary>
    /// The end of a building's name, such as "_5" for chapter 5. The client replaces "${chapter}" with the player's chapter.
    /// </summary>
    internal static string LevelOf(string design, int chapter = 0) =>
        !IsChapterBased(design) ? "" : chapter == 0 ? "${chapter}" : $"_{chapter}";

    internal static string NameOf(People people, string design) => Blueprints.Get(people, design).Design.BaseName;
}
