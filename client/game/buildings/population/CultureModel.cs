using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Population;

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

    public override void Invalidate() => (record, requiredCultureByLevel) = (new CityCultureVO(), []);
}
