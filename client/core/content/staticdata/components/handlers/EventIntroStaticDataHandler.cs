/*
 * Wraps the component in an EventIntroData and adds it to the model on arrival, without waiting
 * for start-up data.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Events;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class EventIntroStaticDataHandler(IEventIntroModelSetter model) : StaticDataHandler<EventIntroComponentVO>
{
    protected override void Handle(EventIntroComponentVO component) => model.AddIntroData(new EventIntroData(component));
}
