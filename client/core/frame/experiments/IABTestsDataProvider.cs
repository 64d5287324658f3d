namespace Tessary.Client.Core.Frame.Experiments;

public interface IABTestsDataProvider
{
    /// <summary>Whether the server has put the player into exactly that group of the test.</summary>
    bool IsTestActiveForGroup(string testName, string group);
}
