/*
 * Holds the payback timings as a read-only list, which UiSettings searches by event type.
 */
namespace Tessary.Client.Engine.Ui.Settings;

public sealed class CurrencyEventAnimationDuration
{
    [Wired] private readonly List<CurrencyEventAnimationDurationData> animationDurationData = [];

    public IReadOnlyList<CurrencyEventAnimationDurationData> GetAnimationDurationData() => animationDurationData;
}
