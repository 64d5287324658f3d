namespace Tessary.Client.Game.Resources;

/// <summary>Which goods a building's window shows, and how they are arranged.</summary>
public interface IResourceSetup
{
    string Id { get; }

    IReadOnlyList<IResourceRow> ResourceRows { get; }
}
