namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>
/// Shows the quests and the notifications. In the spire, shows the player's progress instead of the notifications.
/// </summary>
public sealed class LeftSidePanelMediator : SidePanelMediator
{
    [Inject]
    private void Initialize(GameStateUnloadingSignal stateUnloading)
    {
        Subscribe(stateUnloading, (_, next) => ChooseContents(next));
        ChooseContents(GameState);
    }

    private void ChooseContents(GameStateId state)
    {
        LoadSidePanelContent(SidePanelContentId.QUEST);
        var (shown, hidden) = state == GameStateId.Spire
            ? (SidePanelContentId.SPIRE_PROGRESS, SidePanelContentId.NOTIFICATION)
            : (SidePanelContentId.NOTIFICATION, SidePanelContentId.SPIRE_PROGRESS);
        UnloadSidePanelContent(hidden);
        LoadSidePanelContent(shown);
    }
}
