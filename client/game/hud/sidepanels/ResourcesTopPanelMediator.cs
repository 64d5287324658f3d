using Tessary.Client.Game.Inventory.Crafting;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>A panel that slides out from under the top bar.</summary>
public class TopPanelMediator : SidePanelMediator
{
    // Above the side panels, because an open top panel would otherwise slide out behind an open side panel.
    public override int ZOrdering => 4800;
}

/// <summary>The panel under the top bar that lists resources, such as those for crafting.</summary>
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
