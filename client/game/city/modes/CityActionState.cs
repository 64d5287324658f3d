namespace Tessary.Client.Game.City.Modes;

/// <summary>What taps and drags do on the city map; compared by identity.</summary>
public sealed class CityActionState
{
    public static readonly CityActionState DEFAULT = new();

    private CityActionState()
    {
    }
}
