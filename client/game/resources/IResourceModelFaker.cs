namespace Tessary.Client.Game.Resources;

/// <summary>For changing amounts ahead of the server's answer.</summary>
public interface IResourceModelFaker
{
    void AddResource(Resource resource);

    void AddResource(ResourceType type, int amount);

    void DeductResource(Resource cost);

    void DeductResource(ResourceType type, int amount);
}
