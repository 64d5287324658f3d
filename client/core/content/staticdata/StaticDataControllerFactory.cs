/*
 * Attaches to a manifest those registered controllers whose file it provides, sorted by their
 * place in MarketTable, because later steps walk through the manifest's controllers in that order.
 */
namespace Tessary.Client.Core.Content.StaticData;

public interface IStaticDataControllerFactory
{
    /// <summary>Gives the manifest a controller for each of its files, in the order in which the models are filled.</summary>
    void InitStaticDataControllers(IStaticDataManifest manifest);
}

public sealed class StaticDataControllerFactory(Container container) : IStaticDataControllerFactory
{
    public void InitStaticDataControllers(IStaticDataManifest manifest)
    {
        // Distinct keeps a controller that is resolved more than once from being added twice.
        var controllers = container.ResolveAll<StaticDataController>().Distinct();
        foreach (var controller in controllers.OrderBy(controller => MarketTable.PlaceOf(controller.Configuration)))
        {
            if (controller.IsAvailable(manifest))
            {
                manifest.AddStaticDataController(controller);
            }
            else if (manifest is not StaticDataDiffManifest)
            {
                // A diff need not contain every table, so a gap is logged for other manifests
                // alone.
                ErrorTracking.LogFormat(
                    "Ignoring static data controller {0} because backend does not provide it for market {1}",
                    controller,
                    manifest.GetType().Name);
            }
        }
    }
}
