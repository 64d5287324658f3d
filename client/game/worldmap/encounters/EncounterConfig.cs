using Tessary.Api.Records;

namespace Tessary.Client.Game.WorldMap.Encounters;

/// <summary>What the static data says of an encounter.</summary>
public sealed class EncounterConfig(EncounterConfigVO vo)
{
    public string Group { get; } = vo.type ?? "";

    public string Theme { get; } = vo.theme ?? "";

    public int Index { get; } = vo.number;

    public int X { get; } = vo.x;

    public int Y { get; } = vo.y;
}
