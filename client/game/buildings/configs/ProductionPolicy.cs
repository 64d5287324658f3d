/*
 * Turns the server's production record into one of a fixed set of policies. Being records,
 * policies are equal when their type texts are equal.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Configs;

/// <summary>How production works in a building, for example automatically or in a queue.</summary>
public sealed record ProductionPolicy(string Type)
{
    public static readonly ProductionPolicy QUEUED = new("queued");
    public static readonly ProductionPolicy AUTOMATIC = new("automatic");
    public static readonly ProductionPolicy MANUAL = new("manual");
    public static readonly ProductionPolicy SWITCHABLE = new("switchable");
    public static readonly ProductionPolicy NONE = new("none");

    /// <summary>
    /// The first arm must stay first: null, or a record without products, gives NONE whatever its
    /// class, so an empty `QueuedProductionVO` is not QUEUED. A record with products of an unlisted
    /// class gives MANUAL.
    /// </summary>
    public static ProductionPolicy GetPolicy(AbstractProductionTypeVO? vo) => vo switch
    {
        not { products.Count: > 0 } => NONE,
        AutomaticProductionVO => AUTOMATIC,
        QueuedProductionVO => QUEUED,
        SwitchableProductionVO => SWITCHABLE,
        _ => MANUAL,
    };
}
