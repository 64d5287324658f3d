using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>The handle of the chat. It is shown once fellowships are unlocked.</summary>
public sealed class ChatSidePanelHandleMediator : SidePanelHandleMediator
{
    [Wired] private readonly Node handle = null!;

    [Inject]
    private void Initialize(IFeatureModelDataProvider features, FeaturesUpdatedSignal featuresUpdated)
    {
        Subscribe(featuresUpdated, Refresh);
        Refresh();

        void Refresh() => handle.SetActive(features.IsFeatureUnlocked(FeatureId.FELLOWSHIP));
    }
}
