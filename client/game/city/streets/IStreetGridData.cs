namespace Tessary.Client.Game.City.Streets;

/// <summary>A piece of street on its cell.</summary>
public interface IStreetGridData
{
    /// <summary>Where the entity stood when this was made.</summary>
    GridPosition Position { get; }

    ICityEntity Entity { get; }

    /// <summary>Only streets of one strategy join each other.</summary>
    string ConnectionStrategyID { get; }
}
