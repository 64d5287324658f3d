using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Population;

[After(typeof(ResourcesStartupParser))]
public sealed class PopulationStartupParser(
    IResourcesModelSetters resources, ICultureModelSetters culture, IPopulationModelSetter population) : IStartupParser
{
    public void Parse(StartupVO startup)
    {
        var cityCulture = startup.city_culture;
        resources.UpdateResource(
            new Resource(ResourceType.CULTURE, cityCulture.currentCulture - cityCulture.currentCultureDemand));
        culture.UpdateCulture(cityCulture);
        population.SetPopulation(startup.city_population);
    }
}
