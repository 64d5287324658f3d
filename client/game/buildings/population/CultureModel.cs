using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Population;

/// <summary>The city's culture. See also <see cref="CultureUpdatedSignal"/>.</summary>
public interface ICultureModelDataProvider
{
    int TotalCulture { get; }

    /// <summary>Negative if the buildings need more culture than the city has.</summary>
    int AvailableCulture { get; }

    int NeededCultureForNextBonusLevel { get; }

    /// <summary>The culture that all buildings need together.</summary>
    int RequiredCulture { get; }

    /// <summary>The available culture plus the extra culture from neighbours' help.</summary>
    int ForBonusApplicableCulture { get; }

    int NeighbourlyHelpCultureBonus { get; }

    /// <summary>The current level of the culture bonus, counted from 0.</summary>
    int CultureLevel { get; }

    /// <summary>The culture that the highest bonus level requires.</summary>
    int MaximumCultureNeeded { get; }

    int CultureEffectSpellBonus { get; }

    /// <summary>Returns 0 if the level does not exist.</summary>
    int GetCultureBonusPercentageByLevel(int level);

    /// <summary>Always true if the required culture is 0.</summary>
    bool HasEnoughCulture(int requiredCulture);

    IReadOnlyList<int> GetRequiredCultureLevels();
}

public interface ICultureModelSetters
{
    void UpdateCulture(CityCultureVO culture);
}

public sealed class CultureModel(CultureUpdatedSignal.Trigger updated)
    : InvalidatableModel, ICultureModelSetters, ICultureModelDataProvider
{
    private CityCultureVO record = new();
    private int[] requiredCultureByLevel = [];

    public int TotalCulture => record.currentCulture;
    public int AvailableCulture => TotalCulture - RequiredCulture;
    public int NeededCultureForNextBonusLevel => record.neededForNextLevel;
    public int RequiredCulture => record.currentCultureDemand;
    public int ForBonusApplicableCulture => AvailableCulture + NeighbourlyHelpCultureBonus;
    public int NeighbourlyHelpCultureBonus => record.neighbourlyHelpCultureBonus;
    public int CultureLevel => record.currentCultureLevel;
    public int MaximumCultureNeeded => requiredCultureByLevel.ElementAtOrDefault(HighestLevel);
    public int CultureEffectSpellBonus => record.spellFactor;

    private int HighestLevel => (record.cultureBonusLevels?.Count ?? 0) - 1;

    public int GetCultureBonusPercentageByLevel(int level) => record.cultureBonusLevels?.ElementAtOrDefault(level) ?? 0;

    public bool HasEnoughCulture(int requiredCulture) => requiredCulture == 0 || AvailableCulture >= requiredCulture;

    public IReadOnlyList<int> GetRequiredCultureLevels() => requiredCultureByLevel;

    public void UpdateCulture(CityCultureVO culture)
    {
        record = culture;
        if (HighestLevel >= 0)
            requiredCultureByLevel = [.. culture.requiredCultureBonusLevels ?? []];
        if (HighestLevel >= requiredCultureByLevel.Length)
        {
            ErrorTracking.RecordException(
                "CultureIndexOutOfBound", $"index: {HighestLevel}, requiredCultureByLevel.Count {requiredCultureByLevel.Length}");
        }

        updated.Fire();
    }

    public override void Invalidate()
    {
        record = new CityCultureVO();
        requiredCultureByLevel = [];
    }
}
