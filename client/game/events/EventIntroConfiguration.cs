/*
 * Registers EventIntroModel under both its reading interface and its writing interface.
 */
namespace Tessary.Client.Game.Events;

public sealed class EventIntroConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() =>
        Model<EventIntroModel>().As<IEventIntroModelDataProvider>().As<IEventIntroModelSetter>();
}
