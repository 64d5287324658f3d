using Tessary.Client.Game.Fellowships;

namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>The fellowship's chat or, without a fellowship, the way to one.</summary>
public sealed class RightSidePanelMediator : SidePanelMediator
{
    [Inject]
    private void Initialize(IOwnGuildDataProvider guild, OwnGuildChangedSignal guildChanged)
    {
        Subscribe(guildChanged, ChooseContent);
        ChooseContent();

        void ChooseContent()
        {
            var (shown, hidden) = guild.IsInGuild
                ? (SidePanelContentId.CHAT, SidePanelContentId.SEARCH_FOUND_GUILD)
                : (SidePanelContentId.SEARCH_FOUND_GUILD, SidePanelContentId.CHAT);
            UnloadSidePanelContent(hidden);
            LoadSidePanelContent(shown);
        }
    }
}
