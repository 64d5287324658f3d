namespace Tessary.Client.Game.Resources;

public interface IResourceGroup
{
    /// <summary>Names of resource types.</summary>
    IReadOnlyList<string> Resources { get; }
}
