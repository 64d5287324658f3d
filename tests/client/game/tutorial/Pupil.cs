using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Tutorial;
using Tessary.Client.Game.Tutorial.Hud;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>A new player who does with the mouse what the tutorial shows: clicks into its hole, drags after its finger.</summary>
internal sealed class Pupil : IDisposable
{
    private static readonly string? Pictures = Environment.GetEnvironmentVariable("TESSARY_PICTURES");

    private readonly string? name;
    private int steps;

    public Pupil(bool isHuman = true)
    {
        name = isHuman ? "human" : "elf";
        Player = new Core.Accounts.Player(TestClient.WithWorld(StartingWorld.Fresh));
        if (!isHuman)
            Player.Click("leftButton");
        Player.Click(isHuman ? "buttonSelectHumans" : "buttonSelectElves");
        Player.Reach(GameStateId.City);
    }

    /// <summary>Somebody who has a city already, and is not photographed.</summary>
    public Pupil(TestClient client) => Player = new Core.Accounts.Player(client);

    public Core.Accounts.Player Player { get; }

    public TestClient Client => Player.Client;

    public bool IsLearning => Client.Get<ITutorialModelDataProvider>().IsTutorialCurrentlyActive;

    /// <summary>If set, does all kinds of things between the right ones.</summary>
    public Random? Mischief { get; init; }

    private CutoutMask Mask => Client.Find<CutoutMask>();

    public List<string> DescribeCity() =>
    [
        .. Client.Get<ICityEntitiesModelDataProvider>().CityEntities.Select(entity => $"{entity} at {entity.Position}").Order(),
        .. new[] { ResourceType.MONEY, ResourceType.SUPPLIES, ResourceType.PREMIUM, ResourceType.KNOWLEDGE_POINTS }
            .Select(type => $"{Client.Get<IResourceModelDataProvider>().GetResourceByType(type)} {type}"),
    ];

    /// <summary>Follows the tutorial to its end.</summary>
    public void Learn() => Client.RunUntil(
        () =>
        {
            Misbehave();
            Act();
            return !IsLearning;
        },
        gameSeconds: 1800);

    /// <summary>Takes away what the first step needs.</summary>
    public void GetStuck() =>
        Client.Stage.Scenes.FindAll<Button>().First(button => button.Node.Name == "buildButton").Node.DestroyNow();

    /// <summary>Does the next thing that is asked for, if one is.</summary>
    public void Act()
    {
        if (!IsLearning)
            return;
        var screen = Client.Stage.ScreenSize;
        if (Client.Stage.Scenes.FindAll<PointingHand>().FirstOrDefault() is not null)
        {
            Photograph();
            DragHut();
        }
        else if (Client.Stage.Scenes.FindAll<TouchArea>()
            .Any(area => area is { RaycastTarget: true, Node.Name: "fullScreenButton" }))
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

    private void DragHut()
    {
        var hut = Client.Get<ICityActionStateDataProvider>().SelectedEntity!;
        var half = new Vector2(hut.Width, hut.Length) / 2;
        Client.Host.Drag(
            At(hut.Position.ToVector() + half), At(TutorialConsts.GridPositions.WorkerHutBuildingPosition.ToVector() + half), 20);

        Vector2 At(Vector2 cell) =>
            Client.Get<ICityMapCameraController>().GetCamera()!.WorldToScreen(SceneProjectionHelper.GetWorldPosition(cell));
    }

    private void Misbehave()
    {
        if (Mischief is null)
            return;
        var screen = Client.Stage.ScreenSize;
        Vector2 Anywhere() => screen * new Vector2(Mischief.NextSingle(), Mischief.NextSingle());
        switch (Mischief.Next(8))
        {
            case 0:
                Client.Host.Tap(Anywhere());
                break;
            case 1:
                Client.Host.Drag(Anywhere(), Anywhere());
                break;
            case 2:
                Client.Host.Scroll(Anywhere(), Mischief.Next(-3, 4));
                break;
            case 3:
                Client.Host.PressKey(Mischief.Next(2) == 0 ? Key.Escape : Key.Enter);
                break;
            case 4 when Mischief.Next(4) == 0:
                Client.Stage.ScreenSize = new Vector2(Mischief.Next(640, 2000), Mischief.Next(360, 1200));
                break;
        }

        Client.Host.RunFrames(2);
    }

    private void Photograph()
    {
        if (Pictures is not null && name is not null)
            Client.Host.SavePicture(
                Path.Combine(Directory.CreateDirectory(Pictures).FullName, $"{name}-{steps++:000}.png"), Client.Stage.ScreenSize);
    }
}
