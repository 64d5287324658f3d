/*
 * Hands the relic data from the startup response to the model, after ResourcesStartupParser has
 * run. The boosted goods go first, so the relics are already joined with them when the signal for
 * updated relics fires.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Game.Resources.Relics;

[After(typeof(ResourcesStartupParser))]
public sealed class RelicsStartupParser(IRelicsModelSetters relics) : IStartupParser
{
    public void Parse(StartupVO startup)
    {
        relics.UpdateRelicBoosts(startup.relic_boost_good);
        relics.UpdateRelics(startup.player_relics);
    }
}
