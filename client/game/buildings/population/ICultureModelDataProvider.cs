namespace Tessary.Client.Game.Buildings.Population;

/// <summary>As the server last reported it; see <see cref="CultureUpdatedSignal"/>.</summary>
public interface ICultureModelDataProvider
{
    int TotalCulture { get; }

    /// <summary>Negative when buildings demand more than there is.</summary>
    int AvailableCulture { get; }

    int NeededCultureForNextBonusLevel { get; }

    /// <summary>What the buildings demand.</summary>
    int RequiredCulture { get; }

    /// <summary>The available culture and that of neighbourly help.</summary>
    int ForBonusApplicableCulture { get; }

    int NeighbourlyHelpCultureBonus { get; }

    /// <summary>Counts from 0.</summary>
    int CultureLevel { get; }

    /// <summary>What the highest bonus level requires.</summary>
    int MaximumCultureNeeded { get; }

    int CultureEffectSpellBonus { get; }

    /// <summary>0 for a level that does not exist.</summary>
    int GetCultureBonusPercentageByLevel(int level);

    /// <summary>A demand of 0 is always met.</summary>
    bool HasEnoughCulture(int requiredCulture);

    IReadOnlyList<int> GetRequiredCultureLevels();
}
