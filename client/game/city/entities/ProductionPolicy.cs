/*
 * Wraps the policy's text in a record, so policies compare by value: new
 * ProductionPolicy("queued") equals QUEUED. Other texts are accepted too.
 */
namespace Tessary.Client.Game.City.Entities;

/// <summary>How a building's production runs.</summary>
public sealed record ProductionPolicy(string Type)
{
    public static readonly ProductionPolicy QUEUED = new("queued");
    public static readonly ProductionPolicy AUTOMATIC = new("automatic");
    public static readonly ProductionPolicy MANUAL = new("manual");
    public static readonly ProductionPolicy SWITCHABLE = new("switchable");
    public static readonly ProductionPolicy NONE = new("none");
}
