namespace Tessary.Client.Core.Accounts.Session;

/// <summary>What was typed; it is saved only once the market has accepted it.</summary>
public sealed class MasterLoginParam(string username, string password, bool continuePlaying)
{
    public string Username => username;

    public string Password => password;

    public bool ContinuePlaying => continuePlaying;
}
