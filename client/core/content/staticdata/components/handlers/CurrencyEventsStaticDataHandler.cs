/*
 * Wraps the component in a CurrencyEventConfig and adds it to the model at once, so each component
 * handled adds one config.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Events;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class CurrencyEventsStaticDataHandler(ICurrencyEventConfigModelSetter model)
    : StaticDataHandler<CurrencyEventsComponentVO>
{
    protected override void Handle(CurrencyEventsComponentVO component) => model.AddConfig(new CurrencyEventConfig(component));
}
