namespace Tessary.Client.Game.Events;

[Place(112)]
public sealed class EventIntroConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() =>
        Model<EventIntroModel>().As<IEventIntroModelDataProvider>().As<IEventIntroModelSetter>();
}
