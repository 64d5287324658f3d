namespace Tessary.Client.Core.Accounts.AbTests;

public interface IPreLoginABTestModelGetter
{
    List<string> GetSavedAbTestsOfPlayer(string identifier);
}

public interface IPreLoginABTestModelSetter
{
    void UpdateListInPlayerPrefs(string identifier, List<string> tests);

    void ClearSavedAbTests();
}

/// <summary>Saves which A/B tests this installation has joined.</summary>
public sealed class PreLoginABTestModel : IPreLoginABTestModelGetter, IPreLoginABTestModelSetter
{
    private const string Key = "DidSetPreLoginABTest";

    public List<string> GetSavedAbTestsOfPlayer(string identifier) => Load().GetValueOrDefault(identifier) ?? [];

    public void UpdateListInPlayerPrefs(string identifier, List<string> tests)
    {
        var saved = Load();
        saved[identifier] = tests;
        PlayerPrefsHelper.SetDictionary(Key, saved);
    }

    public void ClearSavedAbTests() => PlayerPrefsHelper.DeleteKey(Key);

    private static Dictionary<string, List<string>> Load() => PlayerPrefsHelper.GetDictionary<string, List<string>>(Key);
}
