using Tessary.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

public enum PotionEffectState
{
    Unlocked,

    /// <summary>The next effect that the player can unlock.</summary>
    Teased,

    /// <summary>Still secret. The player sees only an empty tile in the list of effects.</summary>
    Locked,
    MaxedOut,
    Unknown,
}

/// <summary>An effect that a brew can trigger. Strengths are fractions, durations are in seconds.</summary>
public interface IPotionEffect
{
    string Id { get; }

    string? IconId { get; }

    string Name { get; }

    /// <summary>What the effect improves, such as "Training speed".</summary>
    string TechnicalName { get; }

    string Description { get; }

    int Level { get; }

    double Boost { get; }

    double Duration { get; }

    double NextBoost { get; }

    double NextDuration { get; }

    /// <summary>The witch points that the player has already invested in the next level.</summary>
    int WitchPointsInvested { get; }

    int TotalWitchPointsNeededForUpgrade { get; }

    int WitchPointsMissingForUpgrade => TotalWitchPointsNeededForUpgrade - WitchPointsInvested;

    /// <summary>The number of research diplomas that unlocks the effect.</summary>
    int ResearchDiplomasRequired { get; }

    PotionEffectState State { get; }

    IReadOnlyList<PotionEffect.EffectCalculationValues> GetEffectCalculationValues();
}

/// <summary>Two effects with the same id are equal.</summary>
public sealed class PotionEffect : IPotionEffect, IEquatable<IPotionEffect>
{
    private readonly List<EffectCalculationValues> calculationValues = [];

    /// <summary>Creates the placeholder for an effect that is still secret.</summary>
    public PotionEffect(string id) => (Id, State) = (id, PotionEffectState.Locked);

    public PotionEffect(PotionEffectVO vo) : this(vo.id)
    {
        IconId = vo.iconId;
        Name = vo.name;
        TechnicalName = vo.techName;
        Description = vo.description;
        Level = vo.level;
        Boost = vo.boost;
        Duration = vo.duration;
        NextBoost = vo.nextBoost;
        NextDuration = vo.nextDuration;
        WitchPointsInvested = vo.witchPointsInvested;
        TotalWitchPointsNeededForUpgrade = vo.upgradeCost;
        ResearchDiplomasRequired = vo.diplomasRequired;
        State = vo.state switch
        {
            "unlocked" => PotionEffectState.Unlocked,
            "teased" => PotionEffectState.Teased,
            "maxed_out" => PotionEffectState.MaxedOut,
            _ => PotionEffectState.Unknown,
        };
        foreach (var each in vo.potionEffectIngredients ?? [])
            calculationValues.Add(new EffectCalculationValues(each.id, each.value, each.factor));
    }

    public string Id { get; }
    public string? IconId { get; }
    public string Name { get; } = "";
    public string TechnicalName { get; } = "";
    public string Description { get; } = "";
    public int Level { get; }
    public double Boost { get; }
    public double Duration { get; }
    public double NextBoost { get; }
    public double NextDuration { get; }
    public int WitchPointsInvested { get; }
    public int TotalWitchPointsNeededForUpgrade { get; }
    public int ResearchDiplomasRequired { get; }
    public PotionEffectState State { get; }

    public IReadOnlyList<EffectCalculationValues> GetEffectCalculationValues() => calculationValues;

    public bool Equals(IPotionEffect? other) => other?.Id == Id;

    public override bool Equals(object? obj) => Equals(obj as IPotionEffect);

    public override int GetHashCode() => Id.GetHashCode(StringComparison.Ordinal);

    /// <summary>How an ingredient changes the chance of a potion effect.</summary>
    public readonly record struct EffectCalculationValues(string IngredientId, int Value, int Factor);
}
