using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Events;

/// <summary>The timing of the payback animation in one kind of event.</summary>
public sealed class CurrencyEventAnimationDurationData
{
    public CurrencyEventType CurrencyEventType { get; init; }

    /// <summary>In seconds.</summary>
    public float BaseDuration { get; init; }

    /// <summary>The seconds that each unit of payback adds.</summary>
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
