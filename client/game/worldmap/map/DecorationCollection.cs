namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>Picks a random decoration for each edge of a cell, and remembers the choice.</summary>
public sealed class DecorationCollection
{
    private readonly string[][] typesDict;
    private readonly Dictionary<(OffsetCoordinate Cell, ProvinceSide Side), string> typesCache = [];

    /// <param name="style">The last part of the sprites' names.</param>
    public DecorationCollection(string style, string[] names) => typesDict =
    [
        .. ProvinceSideHelper.Edges.Select(side => Array.ConvertAll(
            names, name => $"{name}_{ProvinceSideHelper.GetProvinceSideTypeStringFromEnum(side)}_{style}")),
    ];

    public string GetTypeAt(OffsetCoordinate cell, ProvinceSide side)
    {
        if (!typesCache.TryGetValue((cell, side), out var name))
            typesCache[(cell, side)] = name = GetRandomType(side);
        return name;
    }

    private string GetRandomType(ProvinceSide side)
    {
        var names = typesDict[(int)side];
        return names[Stage.Current.Get<RandomSource>().Range(0, names.Length)];
    }
}
