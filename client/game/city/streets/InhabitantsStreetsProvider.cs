namespace Tessary.Client.Game.City.Streets;

/// <summary>Leads the street characters from tile to tile.</summary>
public sealed class InhabitantsStreetsProvider(IStreetDataProvider streetDataProvider)
{
    private static RandomSource Chance => Stage.Current.Get<RandomSource>();

    public int GetStreetCount() => streetDataProvider.GetStreetCount();

    public IStreetGridData? GetRandomStreet() => Chance.Pick(streetDataProvider.GetPlacedStreets());

    /// <summary>Any joined tile, but the previous one only at a dead end; null on a lone tile.</summary>
    public IStreetGridData? GetNextStreet(IStreetGridData streetTile, IStreetGridData? previousStreetTile)
    {
        var choices = streetDataProvider.GetNeighbors(streetTile);
        for (var i = choices.Count - 1; i >= 0 && choices.Count > 1; i--)
        {
            if (choices[i].Position == previousStreetTile?.Position)
                choices.RemoveAt(i);
        }

        return Chance.Pick(choices);
    }
}
