using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Spire;
using Tessary.Client.Game.Spire.Map;
using Tessary.Client.Tests.Game.City;
using Tessary.Client.Tests.Engine.Ui;
using Tessary.World;

namespace Tessary.Client.Tests.Game.Spire;

/// <summary>The way up, played through its windows against the real world.</summary>
public sealed class SpireJourneyTests : IDisposable
{
    private static readonly string? PictureFolder = Environment.GetEnvironmentVariable("TESSARY_PICTURES");

    private readonly Mayor mayor = new(StartingWorld.Advanced);

    private TestClient Client => mayor.Client;

    private IDialogModelDataProvider Windows => Client.Get<IDialogModelDataProvider>();

    private ISpireDataProvider Spire => Client.Get<ISpireDataProvider>();

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void The_spire_opens()
    {
        Enter();
        Photograph("map");
        Guard(1).Click();
        Client.RunUntil(() => Windows.HasOpenDialog(DialogConstants.SpireEncounter), 8);
        Client.Host.RunFor(1);
        Photograph("encounter");
        Assert.Empty(Client.Problems);
    }

    private Button Guard(int point) => Client.Stage.Scenes.FindAll<SpireMapPointEncounterView>()
        .OrderBy(view => view.Node.Position.Y).ElementAt(SpireNumber(point)).Node.GetAllInChildren<Button>().First();

    private static int SpireNumber(int point) => point - 1 - (point - 1) / 5;

    private void Enter()
    {
        Client.RunUntil(() =>
        {
            if (Windows.CurrentOpenedDialog is { FinishedAnimating: true, IsClosing: false } window)
            {
                Photograph("window " + window.DialogName);
                Client.Get<CloseDialogCommand>().Execute(window);
            }

            return Client.Get<ISeasonalEventsModelDataProvider>().IsSeasonalEventActiveByType(SeasonalEventType.SPIRE)
                && Spire.GetSpireState().IsSpireRunning() && !Windows.HasOpenDialogs;
        });
        Client.Get<global::Tessary.Client.Engine.Cameras.ICityMapCameraController>().ZoomOut();
        Client.Host.RunFor(1);
        Photograph("city");
        Client.Get<OpenGameStateCommand>().Execute(GameStateId.Spire);
        Client.RunUntil(GameStateId.Spire);
        Client.Host.RunFor(1);
    }

    private void Photograph(string name)
    {
        if (PictureFolder is not null)
            Client.Host.SavePicture(Path.Combine(Directory.CreateDirectory(PictureFolder).FullName, $"spire-{name}.png"));
    }
}
