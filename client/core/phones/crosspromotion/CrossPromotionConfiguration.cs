/*
 * Reports a cross-sell to the server in two steps. TrackCrossSell only asks the behaviour for the
 * vendor ID, and LogCrossSell sends the report once ReceivedVendorIDSignal brings that ID. The
 * configuration binds the signal, the command, the native service and the scene node on which the
 * behaviour lives.
 */
using Tessary.Api.Services;
using Tessary.Client.Core.Phones.Bridges;

namespace Tessary.Client.Core.Phones.CrossPromotion;

public sealed class CrossPromotionController(ReceivedVendorIDSignal receivedVendorID, ICrossPromotionBehaviour behaviour)
    : QuorController
{
    public void TrackCrossSell() => behaviour.RequestVendorID();

    /// <summary>
    /// Each firing of the signal is reported as a cross-sell, so asking for the vendor ID for
    /// another purpose would add a report.
    /// </summary>
    protected override void SubscribeToBus() => Subscribe<string>(receivedVendorID, LogCrossSell);

    private void LogCrossSell(string deviceId) =>
        MessageBus.SendBackendMessage(new RequestLogServiceTrackCrossSell(deviceId, null));
}

/// <summary>Provides the id by which all games of the same maker recognise a player.</summary>
public interface INativeCrossPromotionService
{
    void RequestVendorID(Action<string> answer);
}

/// <summary>Uses the id of this installation, because programs on a desktop have no id in common.</summary>
public sealed class DesktopCrossPromotionService : INativeCrossPromotionService
{
    /// <summary>
    /// The answer comes before this method returns, and is an empty string if the installation has
    /// no id.
    /// </summary>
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
        // A service that is bound earlier wins, so a platform can supply its own before this
        // mapping runs.
        if (!Container.HasBinding<INativeCrossPromotionService>())
            Model<DesktopCrossPromotionService>().As<INativeCrossPromotionService>();
    }

    protected override void BindControllers()
    {
        Container.Bind<ICrossPromotionBehaviour>().ToInstance(CreateListenerSceneNode().Add<CrossPromotionBehaviour>());
        LazyController<CrossPromotionController>();
    }
}
