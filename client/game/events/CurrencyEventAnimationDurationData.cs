using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Events;

/// <summary>Determines how long the animation of newly won progress points lasts.</summary>
public sealed class CurrencyEventAnimationDurationData
{
    public CurrencyEventType CurrencyEventType { get; init; }

    /// <summary>The part of the duration that is always the same, in seconds.</summary>
    public float BaseDuration { get; init; }

    /// <summary>The extra seconds for each progress point, to be multiplied by <see cref="PaybackPlaybackSpeed"/>.</summary>
    public float PaybackDurationMultiplier { get; init; }

    public float PaybackPlaybackSpeed { get; init; }
}

public sealed class CurrencyEventAnimationDuration
{
    [Wired] private readonly List<CurrencyEventAnimationDurationData> animationDurationData = [];

    public IReadOnlyList<CurrencyEventAnimationDurationData> GetAnimationDurationData() => animationDurationData;
}

public static class CurrencyEventSettings
{
    public static CurrencyEventAnimationDurationData? GetCurrencyEventAnimationDurationData(
        this ISettings settings, CurrencyEventType eventType) =>
        settings.Load<CurrencyEventAnimationDuration>(nameof(CurrencyEventAnimationDuration))?.GetAnimationDurationData()
            .FirstOrDefault(data => data.CurrencyEventType == eventType);
}
