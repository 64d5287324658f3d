using Tessary.Api.Records;

namespace Tessary.Client.Game.Social.Help;

/// <summary>A building that the player could help.</summary>
public sealed class NHBuildingModel(NeighbourlyHelpBuildingVO vo)
{
    public string EntityConfigId => vo.entityConfigId;

    public int EntityId => vo.entityId;

    public string Type => vo.type;

    public int Stage => Math.Max(vo.stage, 1);
}
