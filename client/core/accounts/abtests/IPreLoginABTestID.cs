namespace Tessary.Client.Core.Accounts.AbTests;

public interface IPreLoginABTestID
{
    string TestIdentifier { get; }
}
