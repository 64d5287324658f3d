using Tessary.Client.Game.Events;

namespace Tessary.Client.Engine.Ui.Settings;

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
