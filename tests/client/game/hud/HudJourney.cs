using Tessary.Client.Tests.Game.City;
using Tessary.World;

namespace Tessary.Client.Tests.Game.Hud;

/// <summary>A guest at the mouse, in the city of a real world. Any problem on the way fails the test.</summary>
public abstract class HudJourney : IDisposable
{
    protected HudJourney(StartingWorld start = StartingWorld.AfterTutorial)
    {
        Mayor = new Mayor(start);
        Player = new(Client);
    }

    private protected Mayor Mayor { get; }

    private protected Core.Accounts.Player Player { get; }

    protected TestClient Client => Mayor.Client;

    public void Dispose()
    {
        var problems = Client.Problems;
        Mayor.Dispose();
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }

    protected void ClickTab(string label)
    {
        Client.Host.Click(Client.Stage.Scenes.FindAll<Text>().First(text => text.Text == label).Node.Parent!);
        Client.Host.RunFor(0.4);
    }
}
