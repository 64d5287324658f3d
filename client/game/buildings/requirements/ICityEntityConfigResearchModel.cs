namespace Tessary.Client.Game.Buildings.Requirements;

public interface ICityEntityConfigResearchModel
{
    /// <summary>What no technology mentions needs no research.</summary>
    bool IsResearched(string? id);

    /// <summary>Only what the server has named as unlocked.</summary>
    bool IsUnlocked(string? configId);
}
