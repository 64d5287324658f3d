namespace Tessary.Client.Game.Resources.Goods;

/// <summary>All rows at once, each in a container of its own.</summary>
public sealed class GoodsOverviewMultiRowCityEntityComponent : AbstractGoodsOverviewCityEntityComponent
{
    [Wired] private readonly Node[] subContainers = [];

    protected override void SetupUI(IResourceSetup setup)
    {
        if (setup.ResourceRows.Count > subContainers.Length)
        {
            ErrorTracking.RecordException(
                "TooManyRowsToDisplay", $"Too many rows defined for '{CityEntity.CityEntityConfig.Id}' in Resource Setup");
            return;
        }

        foreach (var (row, container) in setup.ResourceRows.Zip(subContainers))
            SpawnResourceRow(row, container);
    }
}
