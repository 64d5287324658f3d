using Tessary.Api.Services;
using Tessary.Client.Core.Frame.Features;
using Tessary.Client.Core.Frame.Storage;
using Tessary.Client.Core.Phones.Bridges;

namespace Tessary.Client.Core.Phones.CrossPromotion;

public sealed class CrossPromotionController(ReceivedVendorIDSignal receivedVendorID, ICrossPromotionBehaviour behaviour)
    : QuorController
{
    public void TrackCrossSell() => behaviour.RequestVendorID();

    protected override void SubscribeToBus() => Subscribe<string>(receivedVendorID, LogCrossSell);

    private void LogCrossSell(string deviceId) =>
        MessageBus.SendBackendMessage(new RequestLogServiceTrackCrossSell(deviceId, null));
}

/// <summary>Knows the id by which the maker's games recognise a player.</summary>
public interface INativeCrossPromotionService
{
    void RequestVendorID(Action<string> answer);
}

/// <summary>A desktop shares no id between programs, so this installation's own stands for the player.</summary>
public sealed class DesktopCrossPromotionService : INativeCrossPromotionService
{
    public void RequestVendorID(Action<string> answer) => answer(InstallIdHelper.InstallId ?? "");
}

public sealed class CrossPromotionConfiguration : AbstractPersistentSceneNodeConfigurationMapping
{
    protected override string SceneNodeName => "CrossPromotion";

    protected override void BindSignals() => Signal<ReceivedVendorIDSignal>().FiredBy<CrossPromotionBehaviour>();

    protected override void BindCommands() =>
        Command<TrackCrossSellCommand>().To((CrossPromotionController c) => c.TrackCrossSell);

    protected override void BindModels()
    {
        if (!Container.HasBinding<INativeCrossPromotionService>())
            Model<DesktopCrossPromotionService>().As<INativeCrossPromotionService>();
    }

    protected override void BindControllers()
    {
        Container.Bind<ICrossPromotionBehaviour>().ToInstance(CreateListenerSceneNode().Add<CrossPromotionBehaviour>());
        LazyController<CrossPromotionController>();
    }
}
