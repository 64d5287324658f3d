namespace Tessary.Client.Tests.Game;

/// <summary>A guest at the mouse, in the city of a real world. Any problem on the way fails the test.</summary>
public abstract class HudJourney : IDisposable
{
    private protected Mayor Mayor { get; } = new();

    private protected Core.Accounts.Player Player => Mayor.Player;

    protected TestClient Client => Mayor.Client;

    public void Dispose()
    {
        var problems = Client.Problems;
        Mayor.Dispose();
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }
}
