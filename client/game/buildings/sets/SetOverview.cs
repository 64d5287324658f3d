using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Sets;

/// <summary>The picture of a set, with the positions of the set's buildings in it.</summary>
public sealed record SetOverview(string SetId, List<SetOverviewNode> Nodes)
{
    public SetOverview(SetOverviewVO vo) : this(vo.setId, vo.nodes.ConvertAll(node => new SetOverviewNode(node)))
    {
    }
}

/// <summary>The place of one building in a picture of 654 x 401 pixels. The top left corner is 0, 0.</summary>
public sealed record SetOverviewNode(string CityEntityBaseName, int X, int Y)
{
    public SetOverviewNode(SetOverviewNodeVO vo) : this(vo.baseName.Replace("${chapter}", ""), vo.x, vo.y)
    {
    }
}
