namespace Tessary.Client.Game.City.Treasures;

public interface ITreasureHuntDataProvider
{
    /// <summary>How many wait in the city. Those of neighbours never do: they are opened at once.</summary>
    int GetTreasureQuantity(TreasureHuntType type);
}
