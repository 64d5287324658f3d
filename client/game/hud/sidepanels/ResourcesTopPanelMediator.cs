using Tessary.Client.Game.Inventory.Crafting;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>A panel that slides out from under the top bar.</summary>
public class TopPanelMediator : SidePanelMediator
{
    // Below the drawers at the sides, or its handles would show on top of an open one.
    public override int ZOrdering => 4600;

    // There is no top bar in the cities of others.
    protected override bool ShouldShowHud() => GameState != GameStateId.Visiting && base.ShouldShowHud();
}

/// <summary>Has a handle once there is crafting.</summary>
public sealed class ResourcesTopPanelMediator : TopPanelMediator
{
    [Inject]
    private void Initialize(
        TechTreeTechnologyUnlockedSignal technologyUnlocked, FeaturesUpdatedSignal featuresUpdated,
        ICraftingDataProvider crafting,
        IFeatureModelDataProvider features)
    {
        Subscribe(technologyUnlocked, _ => Init());
        Subscribe(featuresUpdated, Init);
        Init();

        void Init() => SetHandleContainerActive(
            features.IsFeatureUnlocked(FeatureId.CRAFTING) && crafting.IsMagicAcademyResearched());
    }
}
