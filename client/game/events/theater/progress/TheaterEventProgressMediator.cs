/*
 * Answers the base class's questions about progress and collected grand prizes by asking the grand
 * prize data provider each time, without storing any values.
 */
namespace Tessary.Client.Game.Events.Theater.Progress;

public sealed class TheaterEventProgressMediator : AbstractEventProgressMediator
{
    [Inject] private readonly ICurrencyEventGrandPrizeDataProvider grandPrizes = null!;

    public override int GetCollectedGrandPrizeCount() => grandPrizes.GetCollectedGrandPrizeCount();

    public override int GetMaxProgress() => grandPrizes.GetDisplayedMaxProgressValue();

    public override int GetCurrentProgress() => grandPrizes.GetCurrentProgress();
}
