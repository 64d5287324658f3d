using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Shop.Videos;

public interface IBuildersBonusConfig
{
    /// <summary>The additional production, as a fraction: 0.25 means 25 % more.</summary>
    float Booster { get; }

    /// <summary>How many seconds longer the bonus lasts for each video ad.</summary>
    int ExtendTime { get; }

    IEffectConfig? EffectConfig { get; }

    ResourceType ResourceType { get; }
}

public sealed record BuildersBonusConfig(float Booster, int ExtendTime, IEffectConfig? EffectConfig, ResourceType ResourceType)
    : IBuildersBonusConfig;
