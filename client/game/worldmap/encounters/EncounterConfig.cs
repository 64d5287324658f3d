using Tessary.Api.Records;

namespace Tessary.Client.Game.WorldMap.Encounters;

/// <summary>The configuration of an encounter, from the game's static data.</summary>
public sealed class EncounterConfig(EncounterConfigVO vo)
{
    public string Group { get; } = vo.type ?? "";

    public string Theme { get; } = vo.theme ?? "";

    public int Index { get; } = vo.number;

    public int X { get; } = vo.x;

    public int Y { get; } = vo.y;
}
