namespace Tessary.Client.Game.City.Streets;

/// <summary>Chooses the street tiles on which characters walk.</summary>
public sealed class InhabitantsStreetsProvider(IStreetDataProvider streetDataProvider)
{
    private static RandomSource Chance => Stage.Current.Get<RandomSource>();

    public int GetStreetCount() => streetDataProvider.GetStreetCount();

    public IStreetGridData? GetRandomStreet() => Chance.Pick(streetDataProvider.GetPlacedStreets());

    /// <summary>Returns a random connected tile. The previous tile is returned only at a dead end.</summary>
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
