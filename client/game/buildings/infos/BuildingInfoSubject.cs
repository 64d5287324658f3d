using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Infos;

/// <summary>What a row speaks of. Where an upgrade changes the product, each of two rows has only one of the levels.</summary>
public sealed record BuildingInfoSubject(int EntityId, ICityEntityConfig Current, ICityEntityConfig? Next, bool IsOnUpgradeTab)
{
    /// <summary>The row tells of something that the building only gets with the upgrade.</summary>
    public bool IsNewAtNextLevel { get; init; }
}
