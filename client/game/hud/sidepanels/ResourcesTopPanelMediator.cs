using Tessary.Client.Game.Inventory.Crafting;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>Has a handle once there is crafting.</summary>
public sealed class ResourcesTopPanelMediator : TopPanelMediator
{
    [Inject]
    private void Initialize(
        TechTreeTechnologyUnlockedSignal technologyUnlocked, ICraftingDataProvider crafting, IFeatureModelDataProvider features)
    {
        Subscribe(technologyUnlocked, _ => Init());
        Init();

        void Init() => SetHandleContainerActive(
            features.IsFeatureUnlocked(FeatureId.CRAFTING) && crafting.IsMagicAcademyResearched());
    }
}
