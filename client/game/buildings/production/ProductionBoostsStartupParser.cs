/*
 * Passes the boost levels from the startup data to the boost config, which replaces its list.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Game.Buildings.Production;

public sealed class ProductionBoostsStartupParser(IProductionBoostConfigSetters boosts) : IStartupParser
{
    public void Parse(StartupVO startup) => boosts.SetProductionBoosts(startup.production_boost);
}
