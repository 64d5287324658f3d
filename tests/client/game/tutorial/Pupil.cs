using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Tutorial;
using Tessary.Client.Game.Tutorial.Hud;
using Tessary.World;

namespace Tessary.Client.Tests.Game.Tutorial;

/// <summary>A new player who does with the mouse what the tutorial shows: clicks into its hole, drags after its finger.</summary>
internal sealed class Pupil : IDisposable
{
    private static readonly string? Pictures = Environment.GetEnvironmentVariable("TESSARY_PICTURES");

    private int steps;

    private readonly string name;

    public Pupil(bool isHuman = true)
    {
        name = isHuman ? "human" : "elf";
        Player = new Core.Accounts.Player(TestClient.WithWorld(StartingWorld.Fresh));
        if (!isHuman)
            Player.Click("leftButton");
        Player.Click(isHuman ? "buttonSelectHumans" : "buttonSelectElves");
        Player.Reach(GameStateId.City);
    }

    public Core.Accounts.Player Player { get; }

    public TestClient Client => Player.Client;

    public bool IsLearning => Client.Get<ITutorialModelDataProvider>().IsTutorialCurrentlyActive;

    public CutoutMask Mask => Client.Find<CutoutMask>();

    /// <summary>Does the next thing that is asked for, if one is.</summary>
    public void Act()
    {
        if (!IsLearning)
            return;
        var screen = Client.Stage.ScreenSize;
        if (Client.Stage.Scenes.FindAll<PointingHand>().FirstOrDefault() is not null)
        {
            Photograph();
            var hut = Client.Get<Tessary.Client.Game.City.Modes.ICityActionStateDataProvider>().SelectedEntity!;
            var helpers = Client.Get<Tessary.Client.Engine.Cameras.ICityMapCameraController>();
            Vector2 At(float x, float y) => helpers.GetCamera()!.WorldToScreen(
                Tessary.Client.Engine.Cameras.SceneProjectionHelper.GetWorldPosition(new Vector2(x, y)));
            Client.Host.Drag(
                At(hut.Position.X + hut.Width / 2f, hut.Position.Y + hut.Length / 2f), At(21 + hut.Width / 2f, hut.Length / 2f), 20);
        }
        else if (Client.Stage.Scenes.FindAll<TouchArea>().Any(area => area is { RaycastTarget: true, Node.Name: "fullScreenButton" }))
        {
            Photograph();
            Client.Host.Tap(screen * new Vector2(0.3f, 0.4f));
        }
        else if (Mask is { TargetBounds: { Width: > 0 } hole, Color.A: > 0.3f })
        {
            Photograph();
            Client.Host.Tap(hole.Center);
        }

        Client.Host.RunFrames(5);
    }

    public void Dispose() => Player.Dispose();

    private void Photograph()
    {
        if (Pictures is not null)
            Client.Host.SavePicture(Path.Combine(Directory.CreateDirectory(Pictures).FullName, $"{name}-{steps++:000}.png"), new(1280, 720));
    }
}
