using Tessary.Api.Records;

namespace Tessary.Client.Game.Spire.Map;

public interface ISpireMapPointConfig
{
    /// <summary>The points of a level are numbered in the order in which the player reaches them, starting with 1.</summary>
    int Id { get; }

    string MapId { get; }

    int Stage { get; }

    SpireMapPointType Type { get; }

    SpireMapPointSize Size { get; }

    /// <summary>The id of the list of rewards that the point's chest can contain.</summary>
    string Reward { get; }

    /// <summary>The ids of the points to which this point is connected.</summary>
    int[] Connections { get; }

    int X { get; }

    int Y { get; }

    bool IsFirst { get; }

    bool IsLast { get; }

    string BubbleText { get; }
}

public sealed class SpireMapPointConfig(SpireMapPointVO vo) : ISpireMapPointConfig
{
    private static readonly WireNames<SpireMapPointType> Types = new(
        "UnknownSpireMapPointType", SpireMapPointType.Encounter, ("encounter", SpireMapPointType.Encounter),
        ("gate", SpireMapPointType.Gate));

    public int Id { get; } = vo.id;

    public string MapId { get; } = vo.mapId;

    public int Stage { get; } = vo.stage;

    public SpireMapPointType Type { get; } = Types.Read(vo.type);

    public SpireMapPointSize Size { get; } = GetSize(vo.size);

    public string Reward { get; } = vo.reward;

    public int[] Connections { get; } = [.. vo.connections ?? []];

    public int X { get; } = vo.x;

    public int Y { get; } = vo.y;

    public bool IsFirst { get; } = vo.isFirst;

    public bool IsLast { get; } = vo.isLast;

    public string BubbleText { get; } = vo.bubbleText ?? "";

    public static SpireMapPointSize GetSize(string? size) => size switch
    {
        "small" => SpireMapPointSize.Small,
        "medium" => SpireMapPointSize.Medium,
        "boss" => SpireMapPointSize.Boss,
        _ => SpireMapPointSize.None,
    };
}
