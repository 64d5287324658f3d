namespace Tessary.Client.Tests.Game;

/// <summary>An idle client with made-up resources and a canvas to put parts of the HUD on.</summary>
public abstract class HudTest : CityTest
{
    private Node Canvas => field ??= new Node("canvas").Add<Canvas>().Node;

    protected Node Show(string template)
    {
        var node = Client.Container.Instantiate(Client.Stage.Assets.Load<Template>(template)!, Canvas);
        Client.Host.RunFrames(2);
        return node;
    }

    protected Node Place(string xml)
    {
        var name = $"Test{Canvas.Children.Count}";
        Client.Content.With($"templates/{name}.xml", $"<Template>{xml}</Template>");
        return Show(name);
    }
}
