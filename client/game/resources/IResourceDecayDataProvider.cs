namespace Tessary.Client.Game.Resources;

public interface IResourceDecayDataProvider
{
    bool IsResourceDecaying(ResourceType type);

    /// <summary>In percent; meaningful only for a kind that decays.</summary>
    float GetDecayRate(ResourceType type);
}
