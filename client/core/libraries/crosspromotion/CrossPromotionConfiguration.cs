/*
 * Wires up cross-sell tracking: the command calls the controller, which asks the behaviour for a
 * vendor id, and the signal that the behaviour fires carries the id back to the controller.
 */
using Tessary.Client.Core.Libraries.Bridges;

namespace Tessary.Client.Core.Libraries.CrossPromotion;

[Place(149)]
public sealed class CrossPromotionConfiguration : AbstractPersistentSceneNodeConfigurationMapping
{
    protected override string SceneNodeName => "CrossPromotion";

    protected override void BindSignals() => Signal<ReceivedVendorIDSignal>().FiredBy<CrossPromotionBehaviour>();

    protected override void BindCommands() =>
        Command<TrackCrossSellCommand>().To((CrossPromotionController c) => c.TrackCrossSell);

    protected override void BindModels()
    {
        // An existing binding wins, so a platform's own service must be bound before this runs.
        if (!Container.HasBinding<INativeCrossPromotionService>())
            Model<DesktopCrossPromotionService>().As<INativeCrossPromotionService>();
    }

    protected override void BindControllers()
    {
        Container.Bind<ICrossPromotionBehaviour>().ToInstance(CreateListenerSceneNode().Add<CrossPromotionBehaviour>());
        LazyController<CrossPromotionController>();
    }
}
