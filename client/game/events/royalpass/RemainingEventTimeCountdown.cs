using Tessary.Client.Engine.Ui.Texts;

namespace Tessary.Client.Game.Events.RoyalPass;

/// <summary>Shows the time until the running currency event ends.</summary>
public sealed class RemainingEventTimeCountdown : Component
{
    [Wired] private readonly CountDownText countdown = null!;

    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;

    protected override void OnStart() => countdown.StartTimer(currencyEvent.GetActiveEvent()?.RemainingTime ?? 0);
}
