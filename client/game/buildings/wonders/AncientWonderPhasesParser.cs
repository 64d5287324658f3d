/*
 * Stores the wonder phases from the startup data in the model, after CityEntitiesStartupParser has
 * run, as the attribute requires.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.Buildings.Wonders;

[After(typeof(CityEntitiesStartupParser))]
public sealed class AncientWonderPhasesParser(IAncientWondersModelSetter model) : IStartupParser
{
    public void Parse(StartupVO startup) => model.AddPhases(startup.ancient_wonder_phases);
}
