/*
 * Feeds static data into the event models. Each handler wraps the component it receives in a
 * config or data object and adds it to its model, which keeps an entry it already has.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData.Components;

namespace Tessary.Client.Game.Events;

public sealed class CurrencyEventsStaticDataHandler(ICurrencyEventConfigModelSetter model)
    : StaticDataHandler<CurrencyEventsComponentVO>
{
    protected override void Handle(CurrencyEventsComponentVO component) => model.AddConfig(new CurrencyEventConfig(component));
}

public sealed class EventIntroStaticDataHandler(IEventIntroModelSetter model) : StaticDataHandler<EventIntroComponentVO>
{
    protected override void Handle(EventIntroComponentVO component) => model.AddIntroData(new EventIntroData(component));
}
