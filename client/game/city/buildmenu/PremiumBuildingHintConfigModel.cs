using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.BuildMenu;

public interface IPremiumBuildingHintConfigModelGetter
{
    /// <summary>Returns the ids of the recommended buildings. The best building is the last one.</summary>
    List<string> GetEntityIds(ResourceType category, int section);
}

public interface IPremiumBuildingHintConfigModelSetter
{
    /// <summary>Adds hints to the existing ones.</summary>
    void SetPremiumBuildingHints(List<PremiumBuildingHintVO> records);
}

/// <summary>The buildings to recommend, grouped by the resource that they provide and by research chapter.</summary>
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
