namespace Tessary.Client.Core.Accounts.AbTests;

public interface IPreLoginABTestModelGetter
{
    List<string> GetSavedAbTestsOfPlayer(string identifier);
}
