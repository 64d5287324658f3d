namespace Tessary.Client.Game.City.Expansions;

/// <summary>The current offers of land; each is absent until the server sends one.</summary>
public interface IExpansionModelDataProvider
{
    PremiumExpansionConfig? PremiumExpansionConfig { get; }

    ProvinceExpansionConfig? ProvinceExpansionConfig { get; }

    ResearchExpansionConfig? ResearchExpansionConfig { get; }

    ItemExpansionConfig? ItemExpansionConfig { get; }

    /// <summary>The corners of the locked blocks that lie with a whole side against the city, by X and then by Y.</summary>
    List<GridPosition> GetExpansionLocations();
}
