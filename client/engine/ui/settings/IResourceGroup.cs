namespace Tessary.Client.Engine.Ui.Settings;

public interface IResourceGroup
{
    /// <summary>Names of resource types.</summary>
    IReadOnlyList<string> Resources { get; }
}
