using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>The right side panel. It shows the fellowship's chat, or helps the player to find a fellowship.</summary>
public sealed class RightSidePanelMediator : SidePanelMediator
{
    [Inject]
    private void Initialize(
        IOwnGuildDataProvider guild, IFeatureModelDataProvider features, OwnGuildChangedSignal guildChanged,
        FeaturesUpdatedSignal featuresUpdated)
    {
        var shown = SidePanelContentId.EMPTY;
        Subscribe(guildChanged, ChooseContent);
        Subscribe(featuresUpdated, ChooseContent);
        ChooseContent();

        // Does not close the chat without need, because the player may be writing a message.
        void ChooseContent()
        {
            var chosen = guild.IsInGuild ? SidePanelContentId.CHAT
                : features.IsFeatureUnlocked(FeatureId.FELLOWSHIP) ? SidePanelContentId.SEARCH_FOUND_GUILD
                : SidePanelContentId.EMPTY;
            if (chosen != shown)
                UnloadSidePanelContent(shown);
            LoadSidePanelContent(shown = chosen);
        }
    }
}
