using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Shop.Videos;

public interface IBuildersBonusConfig
{
    /// <summary>A share of what is produced.</summary>
    float Booster { get; }

    /// <summary>The seconds that each video adds.</summary>
    int ExtendTime { get; }

    IEffectConfig? EffectConfig { get; }

    ResourceType ResourceType { get; }
}

public sealed record BuildersBonusConfig(float Booster, int ExtendTime, IEffectConfig? EffectConfig, ResourceType ResourceType)
    : IBuildersBonusConfig;
