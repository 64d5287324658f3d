using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Sets;

/// <summary>The picture of a set, with the positions of the set's buildings in it.</summary>
public sealed record SetOverview(string SetId, List<SetOverviewNode> Nodes)
{
    public SetOverview(SetOverviewVO vo) : this(vo.setId, vo.nodes.ConvertAll(node => new SetOverviewNode(node)))
    {
    }
}

/// <param name="X">The distance from the left edge of a picture that is 654 pixels wide.</param>
/// <param name="Y">The distance from the top edge of the same picture, which is 401 pixels high.</param>
public sealed record SetOverviewNode(string CityEntityBaseName, int X, int Y)
{
    public SetOverviewNode(SetOverviewNodeVO vo) : this(vo.baseName.Replace("${chapter}", ""), vo.x, vo.y)
    {
    }
}
