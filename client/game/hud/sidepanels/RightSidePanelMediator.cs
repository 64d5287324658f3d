using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>The fellowship's chat or, without a fellowship, the way to one.</summary>
public sealed class RightSidePanelMediator : SidePanelMediator
{
    /// <summary>The handles of the top panels hang where it slides to.</summary>
    public override int ZOrdering => 4850;

    [Inject]
    private void Initialize(
        IOwnGuildDataProvider guild, IFeatureModelDataProvider features, OwnGuildChangedSignal guildChanged,
        FeaturesUpdatedSignal featuresUpdated)
    {
        Subscribe(guildChanged, ChooseContent);
        Subscribe(featuresUpdated, ChooseContent);
        ChooseContent();

        void ChooseContent()
        {
            var (shown, hidden) = guild.IsInGuild
                ? (SidePanelContentId.CHAT, SidePanelContentId.SEARCH_FOUND_GUILD)
                : (SidePanelContentId.SEARCH_FOUND_GUILD, SidePanelContentId.CHAT);
            UnloadSidePanelContent(hidden);
            if (guild.IsInGuild || features.IsFeatureUnlocked(FeatureId.FELLOWSHIP))
                LoadSidePanelContent(shown);
        }
    }
}
