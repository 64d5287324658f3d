/*
 * Places a preview button in the city while the player is in a guild and an adventure is within
 * the preview time. The base class also updates on guild changes, so joining or leaving can show
 * or remove the button without a new event signal. Once set up, the button removes itself when its
 * countdown ends.
 */
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Game.Hud.Events;

/// <summary>Announces the next adventure to the members of a fellowship, from three days before its start.</summary>
public sealed class FellowshipAdventurePreviewHUDMediator : AbstractEventHUDMediator
{
    /// <summary>
    /// 3 days of 24 hours of 3,600 seconds.
    /// </summary>
    private const float PreviewSeconds = 259_200;

    [Wired] private readonly Template previewTemplate = null!;

    [Inject] private readonly ISeasonalEventsModelDataProvider events = null!;
    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;

    /// <summary>
    /// Asks the provider at each read instead of storing the event, which may leave the preview
    /// state between two updates.
    /// </summary>
    private ISeasonalEvent? Next => events.GetEventInPreviewState(SeasonalEventType.FELLOWSHIP_ADVENTURE, PreviewSeconds);

    protected override bool ShouldShowHudElement() => ownGuild.IsInGuild && Next is not null;

    protected override Node? CreateHudElement(Node container)
    {
        var button = Container.Instantiate<FellowshipAdventurePreviewHUDButtonMediator>(previewTemplate, container);
        button.Setup(Next!);
        return button.Node;
    }
}

public sealed class FellowshipAdventurePreviewHUDButtonMediator : Component
{
    [Wired] private readonly CountDownText countdown = null!;
    [Wired] private readonly TextWithTitleTooltip tooltip = null!;

    public void Setup(ISeasonalEvent next)
    {
        countdown.StartTimer(next.RemainingTime, countdownTimerFinished: () => Node.Destroy());
        tooltip.SetParam(new TextWithTitleTooltipParams(next.Name, this._("EVENTPREVIEW|The event will start soon!")));
    }
}
