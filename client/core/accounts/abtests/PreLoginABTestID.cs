namespace Tessary.Client.Core.Accounts.AbTests;

public interface IPreLoginABTestID
{
    string TestIdentifier { get; }
}

public sealed record PreLoginABTestID(string TestIdentifier) : IPreLoginABTestID
{
    public const string TESTID = "test_preloginabtest_id";

    public static readonly PreLoginABTestID TestingOnly = new(TESTID);
}
