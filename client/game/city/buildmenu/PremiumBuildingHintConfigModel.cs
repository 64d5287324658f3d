using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.BuildMenu;

public interface IPremiumBuildingHintConfigModelGetter
{
    /// <summary>The better ones last.</summary>
    List<string> GetEntityIds(ResourceType category, int section);
}

public interface IPremiumBuildingHintConfigModelSetter
{
    /// <summary>Adds to what is there.</summary>
    void SetPremiumBuildingHints(List<PremiumBuildingHintVO> records);
}

/// <summary>Which buildings may be recommended to one people, by what they give and from which chapter on.</summary>
public sealed class PremiumBuildingHintConfigModel
    : InvalidatableModel, IPremiumBuildingHintConfigModelSetter, IPremiumBuildingHintConfigModelGetter
{
    private readonly List<(ResourceType Category, int Section, string Id)> hints = [];

    public List<string> GetEntityIds(ResourceType category, int section) =>
        [.. from hint in hints where hint.Category == category && hint.Section == section select hint.Id];

    public void SetPremiumBuildingHints(List<PremiumBuildingHintVO> records) => hints.AddRange(
        records.Select(record => (ResourceType.GetResourceTypeForString(record.category), record.section, record.id)));

    public override void Invalidate() => hints.Clear();
}
