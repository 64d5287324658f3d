using SkiaSharp;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Frame.GameStates;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game;
using Tessary.Client.Game.Social.Players;
using Tessary.Platform.Drawing;
using Tessary.Platform.Hosting;
using Tessary.Platform.Injection;
using Tessary.World;

namespace Tessary.Benchmarks;

/// <summary>
/// A running game to measure. The player has chosen the race of humans and plays in a local world. The screen has 1920 × 1080
/// pixels, and there is no graphics card.
/// </summary>
internal sealed class Session : IDisposable
{
    private const int FramesToRest = 2500;

    private readonly LocalWorld world;
    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo(1920, 1080));
    private readonly SKImage picture;
    private readonly Action draw;
    private readonly BandedSurface screen;
    private Container container = null!;

    public Session(StartingWorld start = StartingWorld.Advanced, string? firstEvent = null)
    {
        world = LocalWorld.StartAsync(
            new WorldOptions { StartingWorld = start, Seed = 1, FirstEvent = firstEvent, Clock = Host.Clock }).Result;
        Host.Stage.Get<InjectionContext.Overrides>().Install = installed => container = installed;
        GameClient.Launch(world.Address);
        Reach(GameStateId.RaceSelection);
        Get<DoPlayNowCommand>().Execute(Race.Humans);
        Reach(GameStateId.City);
        Host.RunFor(3);
        CloseWindows();
        Renderer = Host.Stage.Get<Renderer>();
        using var grass = Host.Stage.Assets.Load<Texture>("city/ground/grass")!.Image.PeekPixels();
        picture = SKImage.FromPixelCopy(grass);
        using var pixels = surface.PeekPixels();
        screen = new BandedSurface(pixels.Info, pixels.GetPixels(), pixels.RowBytes);
        draw = () => screen.Update(Renderer.Draw);
    }

    public HeadlessHost Host { get; } = new(decodesAhead: true);

    public Renderer Renderer { get; }

    public T Get<T>() where T : class => container.Resolve<T>();

    public void Reach(GameStateId state) => Host.RunUntil(() =>
        container?.Resolve<IGameStateModelDataProvider>().CurrentGameStateId == state
        && !Get<IGameStateMachine>().IsInTransition());

    public void Grant(string resource, int amount) => world.Grant(Get<IOwnPlayerModelDataProvider>().Id, resource, amount);

    /// <summary>
    /// Closes all windows, including those in which events announce themselves one after the other. The city stands still while a
    /// window covers it.
    /// </summary>
    public void CloseWindows()
    {
        do
        {
            Get<CloseAllDialogsCommand>().Execute();
            Host.RunFor(2);
        }
        while (Get<IDialogModelDataProvider>().HasOpenDialogs);
    }

    /// <summary>Runs and draws one frame.</summary>
    public void Frame()
    {
        Host.Clock.Advance(Host.FrameLength);
        Host.Stage.RunFrame(draw);
    }

    /// <summary>Runs one frame, and draws all of it on this thread, even what has not changed.</summary>
    public void WholeFrame()
    {
        Host.Clock.Advance(Host.FrameLength);
        Host.Stage.RunFrame(() => Renderer.Draw(surface.Canvas));
    }

    /// <summary>
    /// Draws the city until it is ready to be measured: the first 900 frames cost twice as much as later ones. The cost of later
    /// frames still rises and falls by half, but does so at the same frames in every run.
    /// </summary>
    public void Rest()
    {
        for (var i = 0; i < FramesToRest; i++)
            Frame();
    }

    /// <summary>The baseline of all drawing: stretches one picture over the screen.</summary>
    public void CoverScreen() =>
        surface.Canvas.DrawImage(picture, SKRect.Create(1920, 1080), new SKSamplingOptions(SKFilterMode.Linear));

    public void Dispose()
    {
        Host.Dispose();
        screen.Dispose();
        surface.Dispose();
        picture.Dispose();
        world.DisposeAsync().AsTask().Wait();
    }
}
