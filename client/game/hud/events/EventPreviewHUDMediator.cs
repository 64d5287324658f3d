/*
 * Places a preview button in the city while a currency event is in its preview state, HasMilestone
 * is false and an image for the event's subtype exists. The mediator looks up the event and the
 * image and passes both to the button. The button then runs alone and removes itself when its
 * countdown ends.
 */
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Quests.Milestones;

namespace Tessary.Client.Game.Hud.Events;

/// <summary>Announces the next currency event, from three days before its start.</summary>
public sealed class EventPreviewHUDMediator : AbstractEventHUDMediator
{
    [Wired] private readonly Template previewTemplate = null!;

    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly IMilestoneDataProvider milestones = null!;

    protected override bool ShouldShowHudElement() =>
        currencyEvent.GetEventInPreviewState() is { } next && !milestones.HasMilestone && BackgroundOf(next) is not null;

    protected override Node? CreateHudElement(Node container)
    {
        // The base class has just checked ShouldShowHudElement, which covers both the event and
        // its image, so neither is expected to be null.
        var next = currencyEvent.GetEventInPreviewState()!;
        var button = Container.Instantiate<EventPreviewHUDButtonMediator>(previewTemplate, container);
        button.Setup(next, BackgroundOf(next)!);
        return button.Node;
    }

    /// <summary>
    /// No fallback image is used: null means that the subtype has no picture, and that hides the
    /// whole preview.
    /// </summary>
    private Sprite? BackgroundOf(ISeasonalEvent next) =>
        Assets.GetTagSpecificSpriteIfAvailableWithoutFallback("EventHud", "eventimages", next.SubType);
}

public sealed class EventPreviewHUDButtonMediator : Component
{
    [Wired] private readonly Image background = null!;
    [Wired] private readonly CountDownText countdown = null!;
    [Wired] private readonly TextWithTitleTooltip tooltip = null!;

    public void Setup(ISeasonalEvent next, Sprite sprite)
    {
        background.Sprite = sprite;
        countdown.StartTimer(next.RemainingTime, countdownTimerFinished: () => Node.Destroy());
        tooltip.SetParam(new TextWithTitleTooltipParams(next.Name, this._("EVENTPREVIEW|The event will start soon!")));
    }
}
