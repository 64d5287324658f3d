/*
 * Turns the seasonal events of the startup data into client objects and hands them to the model,
 * once ResourcesStartupParser has run.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Calendar;

[After(typeof(ResourcesStartupParser))]
public sealed class SeasonalEventsStartupParser(ISeasonalEventFactory factory, ISeasonalEventsModelSetter events) : IStartupParser
{
    public void Parse(StartupVO startup) => events.SetSeasonalEvents(factory.CreateSeasonalEvents(startup.seasonal_events));
}
