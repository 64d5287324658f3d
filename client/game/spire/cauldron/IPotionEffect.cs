namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>An effect that a brew can trigger. Strengths are fractions, durations are in seconds.</summary>
public interface IPotionEffect
{
    string Id { get; }

    string? IconId { get; }

    string Name { get; }

    /// <summary>What it does, in a few words.</summary>
    string TechnicalName { get; }

    string Description { get; }

    int Level { get; }

    double Boost { get; }

    double Duration { get; }

    double NextBoost { get; }

    double NextDuration { get; }

    /// <summary>Towards the next level.</summary>
    int WitchPointsInvested { get; }

    int TotalWitchPointsNeededForUpgrade { get; }

    int WitchPointsMissingForUpgrade => TotalWitchPointsNeededForUpgrade - WitchPointsInvested;

    /// <summary>How many unlock it.</summary>
    int ResearchDiplomasRequired { get; }

    PotionEffectState State { get; }

    IReadOnlyList<PotionEffect.EffectCalculationValues> GetEffectCalculationValues();
}
