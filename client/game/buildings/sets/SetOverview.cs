using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Sets;

/// <summary>The picture of a set, with the positions of the set's buildings in it.</summary>
public sealed record SetOverview(string SetId, List<SetOverviewNode> Nodes)
{
    public SetOverview(SetOverviewVO vo) : this(vo.setId, vo.nodes.ConvertAll(node => new SetOverviewNode(node)))
    {
    }
}

/// <param name="X">The distance from the left edge, in pixels of a picture that is 654 pixels wide and 401 high.</param>
/// <param name="Y">The distance from the top edge of the same picture.</param>
public sealed record SetOverviewNode(string CityEntityBaseName, int X, int Y)
{
    public SetOverviewNode(SetOverviewNodeVO vo) : this(vo.baseName.Replace("${chapter}", ""), vo.x, vo.y)
    {
    }
}
