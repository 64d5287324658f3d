/*
 * Fills one wired container per row, matched by position. A setup with more rows than containers
 * is reported and none of its rows are spawned.
 */
namespace Tessary.Client.Game.Resources.Goods;

/// <summary>Shows all rows of goods together, each in its own container.</summary>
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

        // Zip stops at the shorter list, so containers beyond the last row stay untouched.
        foreach (var (row, container) in setup.ResourceRows.Zip(subContainers))
            SpawnResourceRow(row, container);
    }
}
