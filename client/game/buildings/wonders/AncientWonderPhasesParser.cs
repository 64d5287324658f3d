using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Game.Buildings.Wonders;

[After(typeof(CoreModelsStartupParser))]
public sealed class AncientWonderPhasesParser(IAncientWondersModelSetter model) : IStartupParser
{
    public void Parse(StartupVO startup) => model.AddPhases(startup.ancient_wonder_phases);
}
