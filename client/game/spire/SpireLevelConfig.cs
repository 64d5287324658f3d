/*
 * Describes one spire level, filled from the server's record.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire;

public sealed record SpireLevelConfig(string Id, string MapId, int Level, string Name) : ISpireLevelConfig
{
    public SpireLevelConfig(SpireMapLevelVO vo) : this(vo.id, vo.mapId, vo.level, vo.name)
    {
    }

    /// <summary>
    /// Level 2 gives "spire_a_2", whatever the map or event.
    /// </summary>
    public string AssetId => SpireConstants.LEVEL_CONFIG_ASSET_ID + Level;
}
