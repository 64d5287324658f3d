/*
 * Passes the cauldron state and last goblet result from the startup data to the manipulator, which
 * stores both and fires their signals.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron;

[After(typeof(ResourcesStartupParser))]
public sealed class CauldronStartupParser(ICauldronManipulator cauldron) : IStartupParser
{
    public void Parse(StartupVO startup)
    {
        cauldron.SetCauldronData(startup.cauldron);
        cauldron.SetTrophyGobletUsageResult(startup.lastUsedGobletResult);
    }
}
