namespace Tessary.Client.Core.Accounts;

public interface IWorld
{
    string Id { get; }

    string Name { get; }

    int NumericId { get; }
}
