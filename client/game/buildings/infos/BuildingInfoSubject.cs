using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Infos;

/// <summary>
/// The building and the levels that a row describes. If an upgrade replaces the product, each of the two levels has its own row.
/// </summary>
public sealed record BuildingInfoSubject(int EntityId, ICityEntityConfig Current, ICityEntityConfig? Next, bool IsOnUpgradeTab)
{
    /// <summary>Whether the row describes something that the building gets only with the upgrade.</summary>
    public bool IsNewAtNextLevel { get; init; }
}
