namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>The quests, with the news or, in the spire, the progress there.</summary>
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
