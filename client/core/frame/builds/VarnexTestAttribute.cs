namespace Tessary.Client.Core.Frame.Builds;

/// <summary>Tells the test automation which backend test belongs to a member. It does nothing in the game.</summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class VarnexTestAttribute(string backendTestPath, params string[] tags) : Attribute
{
    public string BackendTestPath => backendTestPath;

    public IReadOnlyList<string> Tags => tags;
}
