namespace Tessary.Client.Core.Accounts.AbTests;

public interface IPreLoginABTestModelSetter
{
    void UpdateListInPlayerPrefs(string identifier, List<string> tests);

    void ClearSavedAbTests();
}
