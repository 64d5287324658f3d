namespace Tessary.Client.Game.Buildings.Requirements;

public interface ICityEntityConfigResearchModel
{
    /// <summary>Whether the building, spell or product with this id is researched. Also true if it needs no research.</summary>
    bool IsResearched(string? id);

    /// <summary>Whether the id is recorded as unlocked. False for ids that need no research.</summary>
    bool IsUnlocked(string? configId);
}

public interface ICityEntityConfigResearchModelSetters
{
    void AddResearchEntry(string configId, bool isResearched);
}

public sealed class CityResearchModel : InvalidatableModel, ICityEntityConfigResearchModel, ICityEntityConfigResearchModelSetters
{
    private readonly Dictionary<string, bool> itemsWithResearchInformation = [];

    public void AddResearchEntry(string configId, bool isResearched) => itemsWithResearchInformation[configId] = isResearched;

    public bool IsResearched(string? id) => id is null || itemsWithResearchInformation.GetValueOrDefault(id, true);

    public bool IsUnlocked(string? configId) => configId is not null && itemsWithResearchInformation.GetValueOrDefault(configId);

    public override void Invalidate() => itemsWithResearchInformation.Clear();
}
