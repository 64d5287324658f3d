using Tessary.World.Content;

namespace Tessary.World.Features;

/// <summary>
/// What a feature adds to the world. Every subclass is found by itself and made once, without arguments; it keeps no state of its
/// own. All members are optional.
/// </summary>
internal abstract class Feature
{
    public static readonly Feature[] All =
    [
        .. Discovery.Types
            .Where(type => type.IsSubclassOf(typeof(Feature)) && !type.IsAbstract)
            .OrderBy(type => type.FullName, StringComparer.Ordinal)
            .Select(type => (Feature)Activator.CreateInstance(type)!),
    ];

    /// <summary>
    /// Rows of static tables, made with <see cref="StaticTables.Of"/>. Several features may add to one table.
    /// </summary>
    public virtual IEnumerable<StaticTables.Table> Tables => [];

    /// <summary>The files of the feature's seasonal events, made with <see cref="StaticTables.OfEvent"/>.</summary>
    public virtual IEnumerable<StaticTables.Table> EventFiles => [];

    /// <summary>Resources besides the common ones. Every city counts them from then on.</summary>
    public virtual IEnumerable<Resource> AddedResources => [];

    /// <summary>
    /// Random rewards, which a <see cref="Reward.Pool"/> or <see cref="Reward.Chest"/> of any feature may name.
    /// </summary>
    public virtual IEnumerable<Pool> AddedPools => [];

    /// <summary>Rewards that grow with the chapter, for <see cref="Reward.Flexible"/>.</summary>
    public virtual IEnumerable<Flexible> AddedFlexibles => [];

    /// <summary>Tomes, for <see cref="Reward.Kit"/>.</summary>
    public virtual IEnumerable<Kit> AddedKits => [];

    /// <summary>Currency events. The calendar says when each takes place.</summary>
    public virtual IEnumerable<Theme> AddedThemes => [];

    /// <summary>Buildings besides the common ones.</summary>
    public virtual IEnumerable<Design> AddedDesigns(People people) => [];

    /// <summary>
    /// Adds the feature's share to a new city. Called again when the tutorial ends, because the city then starts over. A city
    /// that was founded before there was this feature gets its share in <see cref="CatchUp"/>.
    /// </summary>
    public virtual void Found(City city, StartingWorld start, Random chance)
    {
    }

    /// <summary>
    /// Brings the player up to the present. Runs when a city is opened and again after the request, so it must come to the same
    /// when it is repeated at the same moment.
    /// </summary>
    public virtual void CatchUp(Turn turn)
    {
    }

    /// <summary>Hears what the player has done, at once and within the same request.</summary>
    public virtual void Hear(Turn turn, Deed deed)
    {
    }

    /// <summary>
    /// Announces an occasion of the calendar, if it is the feature's and open to the player, by returning a record with its name
    /// and properties. The caller fills in the rest. The client is never told of an occasion for which all features return null.
    /// </summary>
    public virtual SeasonalEventVO? TakeUp(Turn turn, Occasion occasion) => null;

    /// <summary>
    /// Spends an item on one of the feature's targets, such as a scout that is on the way. False for any other target, and for
    /// an item that does nothing there.
    /// </summary>
    public virtual bool UseOn(Turn turn, InstantItem item, TargetVO target) => false;

    /// <summary>
    /// Fills in the feature's members of the start-up data. What the client wants besides goes to the responses.
    /// </summary>
    public virtual void StartUp(Turn turn, StartupVO data)
    {
    }

    /// <summary>The effects at work in the city. All features' together are one of the totals.</summary>
    public virtual IEnumerable<EffectVO> Effects(Turn turn) => [];

    /// <summary>
    /// How strong effects are whose configuration only names a source. All features' together are one of the totals.
    /// </summary>
    public virtual IEnumerable<EffectSourceVO> Sources(Turn turn) => [];

    /// <summary>
    /// Further entries for the client's list of open parts of the game. The client also looks up states there, such as having
    /// joined too late for something that runs.
    /// </summary>
    public virtual IEnumerable<string> Marks(Turn turn) => [];

    /// <summary>
    /// The counts beside buttons that lead to something new. The player's look at it is heard as <see cref="Looked"/>.
    /// </summary>
    public virtual IEnumerable<IndicatorVO> Badges(Turn turn) => [];

    /// <summary>
    /// Responses that replace what the client holds. Each is sent whenever its content has changed, and all of them when the
    /// client must be corrected. Must not change the city.
    /// </summary>
    public virtual IEnumerable<ServerResponse> Totals(Turn turn) => [];

    /// <summary>
    /// What the client adds to what it has, found by comparing with <see cref="Turn.Before"/>. Each is sent exactly once.
    /// </summary>
    public virtual IEnumerable<ServerResponse> Gains(Turn turn) => [];

    /// <summary>
    /// Lists that the client asks for when a window opens, and that others change while it is open. Given if they differ from
    /// those <see cref="Turn.Before"/>, so that a window never has to ask again.
    /// </summary>
    public virtual IEnumerable<ServerResponse> Lists(Turn turn) => [];
}
