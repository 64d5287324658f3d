/*
 * Sets up a client, a screen and a button for tests that work through real input. The bindings are
 * replaced while the client is being built, then the screen gets its size, and two frames run once
 * the button exists. A derived class adds its own bindings in Rebind, and Make turns a piece of
 * markup into live nodes.
 */
using Tessary.Client.Engine.Input;

namespace Tessary.Client.Tests.Engine;

/// <summary>
/// Runs the real client on a full HD screen, with the city as its current game state and a button in the lower left corner.
/// </summary>
public abstract class MapTest : IDisposable
{
    /// <summary>
    /// Middle is half of 1920 by 1080, and the constructor doubles it for the screen size. OnButton
    /// is the centre of the 200 by 200 button in the corner.
    /// </summary>
    protected static readonly Vector2 Middle = new(960, 540), OnButton = new(100, 100);

    protected MapTest()
    {
        Client = TestClient.Idle(container =>
        {
            Script = Actor.Bind<IScriptedPlay>(container);
            GameState = Actor.Bind<IGameStateModelDataProvider>(container).Answer("CurrentGameStateId", GameStateId.City);
            Rebind(container);
        });
        Host.Stage.ScreenSize = Middle * 2;
        Button = Make("""
            <Canvas sorting-order="10"><Button with="Image" Image.color="#e0b040" anchor="bottom-left" size="200 200" /></Canvas>
            """).GetInChildren<Button>()!;
        Host.RunFrames(2);
    }

    protected TestClient Client { get; }

    protected HeadlessHost Host => Client.Host;

    protected IInputController Input => Client.Get<IInputController>();

    protected Button Button { get; }

    protected Actor Script { get; private set; } = null!;

    protected Actor GameState { get; private set; } = null!;

    public void Dispose() => Client.Dispose();

    protected static void AssertNear(Vector2 expected, Vector2 actual, float tolerance = 0.001f) =>
        Assert.True(Vector2.Distance(expected, actual) <= tolerance, $"Expected {expected}, but it is {actual}.");

    /// <summary>
    /// Runs during the base constructor, before the body of a derived constructor.
    /// </summary>
    protected virtual void Rebind(Container container)
    {
    }

    protected Node Make(string root)
    {
        // A fresh name keeps several templates made in one test apart.
        var name = $"Test{Guid.NewGuid():N}";
        Client.Content.With($"templates/{name}.xml", $"<Template>{root}</Template>");
        return Host.Stage.Assets.Load<Template>(name)!.Instantiate();
    }
}
