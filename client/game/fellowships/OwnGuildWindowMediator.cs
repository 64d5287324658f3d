using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.Fellowships;

/// <summary>The window of the player's own fellowship. Its tabs update themselves whenever the fellowship changes.</summary>
public sealed class OwnGuildWindowMediator : RuleTabWindowMediator
{
    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly RefreshOwnGuildCommand refresh = null!;
    [Inject] private readonly RequestTournamentOverviewCommand requestTournamentOverview = null!;

    protected override void LoadContent()
    {
        base.LoadContent();
        refresh.Execute();
        requestTournamentOverview.Execute();
    }

    protected override void SetupContentData(int index, AbstractContent content)
    {
        if (ownGuild.GetUsersGuild() is { } guild)
            content.SetData(guild);
    }

    [Inject]
    private void Initialize(SeasonalEventFinishedSignal eventFinished, OwnGuildChangedSignal guildChanged)
    {
        Subscribe(eventFinished, finished =>
        {
            if (finished.Type == SeasonalEventType.SPIRE || finished.Type == SeasonalEventType.TOURNAMENT)
                Close();
        });
        Subscribe(guildChanged, () =>
        {
            if (!ownGuild.IsInGuild)
                Close();
        });
    }
}
