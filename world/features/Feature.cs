using Tessary.World.Content;

namespace Tessary.World.Features;

/// <summary>One part of the game, such as trade. All subclasses are found automatically, and must not keep any state.</summary>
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

    /// <summary>Resources that the feature adds to the common ones. Every city can store them.</summary>
    public virtual IEnumerable<Resource> AddedResources => [];

    /// <summary>
    /// Random rewards. Every feature can give them to players with <see cref="Reward.Pool"/> or <see cref="Reward.Chest"/>.
    /// </summary>
    public virtual IEnumerable<Pool> AddedPools => [];

    /// <summary>Rewards that grow with the chapter, for <see cref="Reward.Flexible"/>.</summary>
    public virtual IEnumerable<Flexible> AddedFlexibles => [];

    /// <summary>Kits, which players know as tomes. The player picks one of several rewards from each kit.</summary>
    public virtual IEnumerable<Kit> AddedKits => [];

    /// <summary>The themes of events, with their texts and prizes. The calendar says when each event takes place.</summary>
    public virtual IEnumerable<Theme> AddedThemes => [];

    /// <summary>The designs of buildings that the feature adds to those in <see cref="DesignTable"/>.</summary>
    public virtual IEnumerable<Design> AddedDesigns(People people) => [];

    /// <summary>
    /// Prepares a new city for this feature. Called again when the city's tutorial ends. Cities that are older than the feature
    /// must be prepared in <see cref="CatchUp"/>.
    /// </summary>
    public virtual void Found(City city, StartingWorld start, Random chance)
    {
    }

    /// <summary>
    /// Brings the city up to the present. Called several times in a request, so a second call must change nothing.
    /// </summary>
    public virtual void CatchUp(Turn turn)
    {
    }

    /// <summary>Called for everything that the player does, within the same request.</summary>
    public virtual void Hear(Turn turn, Deed deed)
    {
    }

    /// <summary>
    /// Describes an event to the client. Returns null if the event belongs to another feature, or is not open to the player.
    /// </summary>
    public virtual SeasonalEventVO? TakeUp(Turn turn, Occasion occasion) => null;

    /// <summary>Uses an item on one of the feature's targets, such as a scout. Returns false if the item has no effect.</summary>
    public virtual bool UseOn(Turn turn, InstantItem item, TargetVO target) => false;

    /// <summary>Fills in the feature's part of the data that a client gets at its start.</summary>
    public virtual void StartUp(Turn turn, StartupVO data)
    {
    }

    /// <summary>
    /// The feature's effects that are active in the city. The client gets a new list of all features' effects whenever one
    /// changes.
    /// </summary>
    public virtual IEnumerable<EffectVO> Effects(Turn turn) => [];

    /// <summary>
    /// Current values for effects whose strength can change. The configuration of an effect refers to such a value by its name.
    /// </summary>
    public virtual IEnumerable<EffectSourceVO> Sources(Turn turn) => [];

    /// <summary>Entries that the feature adds to the client's list of unlocked parts of the game.</summary>
    public virtual IEnumerable<string> UnlockedParts(Turn turn) => [];

    /// <summary>
    /// The badges on buttons that lead to something new, with a count. When the client reports that the player has looked,
    /// <see cref="Hear"/> is called with a <see cref="Looked"/>.
    /// </summary>
    public virtual IEnumerable<IndicatorVO> Badges(Turn turn) => [];

    /// <summary>
    /// Responses that replace data in the client. Each is sent whenever its content has changed, even if only time has passed.
    /// This method must not change the city.
    /// </summary>
    public virtual IEnumerable<ServerResponse> Totals(Turn turn) => [];

    /// <summary>
    /// Responses that add something to the client's data. They must contain only what is new since <see cref="Turn.Before"/>.
    /// </summary>
    public virtual IEnumerable<ServerResponse> Gains(Turn turn) => [];

    /// <summary>
    /// Lists that can change while a window shows them, such as letters. Returns only lists that differ from
    /// <see cref="Turn.Before"/>, or from <see cref="Turn.Earlier"/> if they follow the clock. If <see cref="Turn.NeedsLists"/>
    /// is true, also returns unchanged lists.
    /// </summary>
    public virtual IEnumerable<ServerResponse> Lists(Turn turn) => [];
}
