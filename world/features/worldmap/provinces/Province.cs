namespace Tessary.World.Features;

/// <summary>A scouted province of the world map.</summary>
internal sealed record Province(int Column, int Row, int[] SolvedEncounters)
{
    public const int Encounters = 8;

    public bool IsCleared => SolvedEncounters.Length >= Encounters;
}
