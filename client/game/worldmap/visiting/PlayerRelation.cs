/*
 * Turns a relation id from the server into one of four shared objects, which derive their name,
 * description and visibility from that id alone. The constructor is private, so other classes get
 * these objects through GetPlayerRelationForId.
 */
namespace Tessary.Client.Game.WorldMap.Visiting;

/// <summary>How well the player knows the owner of another city, such as "Undiscovered" or "Fellow".</summary>
public interface IPlayerRelation
{
    int RelationId { get; }

    string RelationStatusName { get; }

    string Description { get; }

    bool Visible { get; }
}

public sealed class PlayerRelation : IPlayerRelation
{
    /// <summary>
    /// None is a known id with empty texts that is not visible. An id outside these four, such as
    /// 3, gives no object at all.
    /// </summary>
    private const int None = -1, Undiscovered = 0, Discovered = 1, Fellow = 2;

    /// <summary>
    /// Filled once per id, so two lookups of the same id return the same object.
    /// </summary>
    private static readonly Dictionary<int, PlayerRelation> allRelations =
        new[] { None, Undiscovered, Discovered, Fellow }.ToDictionary(id => id, id => new PlayerRelation(id));

    private PlayerRelation(int id) => RelationId = id;

    public int RelationId { get; }

    /// <summary>
    /// Looked up at each read, because the objects are static and a stored text would stay as it
    /// was when the class was first used.
    /// </summary>
    public string RelationStatusName => RelationId switch
    {
        Undiscovered => this._("MOBILE_169|Undiscovered"),
        Discovered => this._("Discovered"),
        Fellow => this._("GUILDS|Fellow"),
        _ => "",
    };

    /// <summary>
    /// The text for Undiscovered contains a %s placeholder, for which no value is passed here.
    /// </summary>
    public string Description => RelationId switch
    {
        Undiscovered =>
            this._(
                "Scout a province next to this city to discover %s. You don't have to pay a fee when you trade with discovered players. In addition, you can provide Neighborly Help."),
        Discovered =>
            this._(
                "All players that live next to a Province you scouted are \"discovered\". You don't have to pay a fee when you trade with discovered players. In addition, you can provide Neighborly Help."),
        Fellow =>
            this._(
                "GUILDS|Fellows are always discovered. You don't have to pay a fee when you trade with members of your Fellowship. In addition, you can provide Neighborly Help."),
        _ => "",
    };

    public bool Visible => RelationId != None;

    /// <summary>Returns null and logs a message if the id is unknown.</summary>
    public static IPlayerRelation? GetPlayerRelationForId(int id)
    {
        // Gives null for a missing key instead of throwing, so an unknown id does not stop the
        // city from being stored.
        var relation = allRelations.GetValueOrDefault(id);
        if (relation is null)
            ErrorTracking.Log($"PlayerRelation {id} not found");
        return relation;
    }
}
