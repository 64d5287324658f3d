using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Infos;

/// <summary>
/// The building and the levels that a row describes. Where an upgrade changes the product, there are two rows with one level
/// each.
/// </summary>
public sealed record BuildingInfoSubject(int EntityId, ICityEntityConfig Current, ICityEntityConfig? Next, bool IsOnUpgradeTab)
{
    /// <summary>The row tells of something that the building only gets with the upgrade.</summary>
    public bool IsNewAtNextLevel { get; init; }
}
