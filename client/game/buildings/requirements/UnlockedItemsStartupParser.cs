using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Game.Buildings.Requirements;

public sealed class UnlockedItemsStartupParser(ICityEntityConfigResearchModelSetters research) : IStartupParser
{
    public void Parse(StartupVO startup)
    {
        foreach (var item in startup.unlocked_items ?? [])
            research.AddResearchEntry(item.name, item.unlocked);
    }
}
