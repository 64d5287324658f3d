namespace Tessary.Client.Core.Accounts;

public interface IWorld : IServer
{
    string Id { get; }

    string Name { get; }

    int NumericId { get; }

    bool IsRecommended { get; }

    /// <summary>Whether the world takes new players.</summary>
    bool IsRegistered { get; }
}
