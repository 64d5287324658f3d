using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Infos;

/// <summary>The building that a row of stats describes, at its current level and after an upgrade.</summary>
public sealed record BuildingInfoSubject(int EntityId, ICityEntityConfig Current, ICityEntityConfig? Next, bool IsOnUpgradeTab)
{
    /// <summary>Whether the row describes something that the building gets only with the upgrade.</summary>
    public bool IsNewAtNextLevel { get; init; }
}
