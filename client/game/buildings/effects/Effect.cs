using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>An effect that the player currently has.</summary>
public interface IEffect
{
    IEffectConfig Config { get; }
    int ConfigId { get; }

    /// <summary>The id of the building to which the effect belongs.</summary>
    string? OwnerId { get; }

    string? Owner { get; }
    bool IsPermanent { get; }

    /// <summary>The name of the effect's action, such as <c>time_limited_help</c>.</summary>
    string Name { get; }

    int Value { get; }
    float Factor { get; }
    int Level { get; }
    int Stage { get; }

    /// <summary>The remaining time in seconds, which the model counts down. Can drop below 0.</summary>
    int RemainingTime { get; set; }

    float FactorByLevelAndStage { get; }
    string? Type { get; }
}

public sealed class Effect(EffectVO vo, IEffectConfig config) : IEffect
{
    /// <summary>The <see cref="IEffect.Type"/> of effects that come from potions.</summary>
    public const string CAULDRON = "cauldron";

    public IEffectConfig Config => config;
    public int ConfigId => vo.confId;
    public string? OwnerId => vo.ownerId;
    public string? Owner => vo.owner;
    public bool IsPermanent => vo.permanent;
    public string Name => vo.actionId ?? config.Action;
    public int Value => config.GetValueByLevel(Level);
    public float Factor => Type == CAULDRON ? config.SourceFactor : config.GetFactorByLevel(Level);
    public int Level => vo.level;
    public int Stage => vo.stage;
    public int RemainingTime { get; set; } = vo.remainingTime;
    public float FactorByLevelAndStage => config.GetFactorByLevelAndStage(Level, Stage);
    public string? Type => vo.type;

    /// <summary>Creates effects from the server's records. Records with an unknown configuration are ignored.</summary>
    public static List<IEffect> CreateAll(List<EffectVO> records, IEffectConfigModelDataProvider configs)
    {
        List<IEffect> effects = [];
        foreach (var record in records)
        {
            if (configs.GetEffectConfigById(record.confId) is { } known)
                effects.Add(new Effect(record, known));
            else
                Log.Warning($"Received Effect without known config: {record.confId}");
        }

        return effects;
    }
}
