using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Events;

namespace Tessary.Client.Game.Buildings.Sets;

/// <param name="Position">The position relative to the middle of the set's picture. The y axis points up.</param>
public readonly record struct SetOverviewViewData(string CityEntityBaseName, Vector2 Position, bool IsEvoBuilding);

public interface ISetOverviewsDataProvider
{
    SetOverview? GetSetOverview(string? setId);

    /// <summary>Returns the building's position in a picture of the given size, relative to the middle of the picture.</summary>
    Vector2 GetTransformedSetPosition(Vector2 sizeMobile, SetOverviewNode node);

    /// <summary>
    /// Returns the set of buildings that is the running event's grand prize. Empty if the grand prize is something else.
    /// </summary>
    List<SetOverviewViewData> GetSetOverview(Vector2 sizeMobile);
}

public sealed class SetOverviewsDataProvider(
    ISetOverviewsModelGetter overviews, ICurrencyEventDataProvider currencyEvent, ICityEntityConfigsModelDataProvider configs,
    ISetBuildingsDataProvider sets) : ISetOverviewsDataProvider
{
    /// <summary>The positions in set overviews are pixels in a picture of this size.</summary>
    private static readonly Vector2 SIZE_BROWSER = new(654, 401);

    public SetOverview? GetSetOverview(string? setId) => overviews.GetSetOverview(setId);

    public Vector2 GetTransformedSetPosition(Vector2 sizeMobile, SetOverviewNode node)
    {
        var place = new Vector2(node.X, node.Y) / SIZE_BROWSER - new Vector2(0.5f);
        return sizeMobile * place * new Vector2(1, -1);
    }

    public List<SetOverviewViewData> GetSetOverview(Vector2 sizeMobile)
    {
        if (currencyEvent.GetActiveEventConfig()
            is not { MainRewardType: CurrencyEventMainRewardType.Set, MainRewardId: { Length: > 0 } id })
            return [];
        if (configs.GetCityEntityConfigForEntityBaseName(id) is not { } reward)
            return Miss("No main reward found", id);
        if (sets.GetBuildingSet(reward) is not { } set)
            return Miss("No building set found for reward", id);
        if (overviews.GetSetOverview(set.Id) is not { } overview)
            return Miss("No set overview found for the grand prize", id);
        ErrorTracking.Log($"Found a set overview for the grand prize: `{id}´. Generating teaser window from set overview.");
        return overview.Nodes.ConvertAll(node => new SetOverviewViewData(
            node.CityEntityBaseName, GetTransformedSetPosition(sizeMobile, node),
            configs.GetEvolvingBuildingConfigByBaseName(node.CityEntityBaseName) is not null));
    }

    private static List<SetOverviewViewData> Miss(string what, string id)
    {
        ErrorTracking.Log($"{what}: `{id}´. Showing manually set overview if available.");
        return [];
    }
}
