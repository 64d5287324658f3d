namespace Tessary.Client.Game.Buildings.Requirements;

public interface ICityEntityConfigResearchModel
{
    /// <summary>True also for an id that no technology mentions, because it needs no research.</summary>
    bool IsResearched(string? id);

    /// <summary>True only for what the server has named as unlocked.</summary>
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
