/*
 * Follows marketing messages from the world's response to the window the player sees. Send queues
 * a message as a server response, GoOutAndBack makes the player leave and re-enter the city, and
 * Await clears other windows until the wanted one is open. The tests cover messages the world
 * already has as well as ones sent by the test, and check that each is shown once, that a missing
 * picture blocks nothing and that an open window is not interrupted.
 */
using Tessary.Api.Services;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Shop.Marketing;
using Tessary.Client.Game.Social.Players;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>Comes home to what the world has to say, in a real world.</summary>
public sealed class InterstitialJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    [Fact]
    public void Each_message_is_told_once_and_leads_where_it_says()
    {
        // The first two trips show messages that this test never sends, so they depend on what the
        // advanced starting world holds. Each trip shows one message, which must be closed before
        // the next trip.
        GoOutAndBack();
        Await(DialogConstants.CrmInterstitialScreen);
        mayor.Player.Photograph("interstitial-screen");
        mayor.Player.Click("first");
        mayor.Player.See(DialogConstants.InGameOffers);
        mayor.Get<CloseCurrentDialogCommand>().Execute();

        GoOutAndBack();
        Await(DialogConstants.CrmInterstitialScreen);
        Assert.True(mayor.Player.Reads("Land for less"));
        mayor.Player.Photograph("interstitial-land");
        mayor.Get<CloseCurrentDialogCommand>().Execute();

        Send("picture", 1, CrmDisplayPoint.BACK_TO_CITY);
        GoOutAndBack();
        Await(DialogConstants.CrmInterstitial);
        var picture = mayor.Client.Stage.Scenes.FindAll<RawImage>().Single(image => image.Node.Name == "crmImage");
        // The node must be exactly as large as the loaded texture, so the picture is neither
        // stretched nor shrunk.
        Assert.Equal((picture.Texture!.Width, picture.Texture.Height), (picture.Node.Size.X, picture.Node.Size.Y));
        mayor.Player.Photograph("interstitial-picture");
        mayor.Get<CloseCurrentDialogCommand>().Execute();

        // After the three messages a further trip must find none left. There is no window to wait
        // for, so the test lets five seconds pass and then asks the model.
        GoOutAndBack();
        mayor.Client.Host.RunFor(5);
        Assert.Null(mayor.Get<ICrmModelDataProvider>().GetNextValidInterstitial(CrmDisplayPoint.BACK_TO_CITY));
    }

    [Fact]
    public void One_whose_picture_is_lost_does_not_keep_the_next_from_the_player()
    {
        mayor.CloseGreetings();
        // The message without a picture has the higher priority, 9 against 8, so it competes for
        // the first turn. It must be dropped from the model, not merely passed over, for the good
        // one to show.
        Send("lost", 9, CrmDisplayPoint.INSTANT, "no such file");
        Send("good", 8, CrmDisplayPoint.INSTANT);
        mayor.Player.Until(() => mayor.Get<ICrmModelDataProvider>().IsShowingInterstitial("good"));
        Assert.Null(mayor.Get<ICrmModelDataProvider>().GetInterstitialById("lost"));
    }

    [Fact]
    public void One_for_the_way_home_waits_for_the_window_that_was_faster()
    {
        mayor.CloseGreetings();
        Send("home", 9, CrmDisplayPoint.BACK_TO_CITY);
        // The message must have arrived before the settings window opens; otherwise its absence
        // later would prove nothing.
        mayor.Player.Until(() => mayor.Get<ICrmModelDataProvider>().GetInterstitialById("home") is not null);
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.SettingsWindow);
        mayor.Player.See(DialogConstants.SettingsWindow);

        // Fires the display point directly instead of travelling, so the settings window stays
        // open at the moment the message becomes due.
        mayor.Get<CrmDisplayPointReachedSignal.Trigger>().Fire(CrmDisplayPoint.BACK_TO_CITY);
        mayor.Client.Host.RunFor(1);
        Assert.Equal(DialogConstants.SettingsWindow, mayor.Player.Window?.Dialog);

        // Closing the window is the only further step: the waiting message must then appear
        // without a second signal.
        mayor.Get<CloseCurrentDialogCommand>().Execute();
        mayor.Player.See(DialogConstants.CrmInterstitial);
    }

    public void Dispose() => mayor.Dispose();

    /// <summary>
    /// Adds the response during a visit to the player's own city, so it reaches the client the way
    /// a server message does. Phone and tablet share one picture address, and a file name that does
    /// not exist yields a message whose picture cannot load. The expiry is 3600 seconds after the
    /// city's current time, well beyond the length of a test.
    /// </summary>
    private void Send(string id, int priority, string displayPoint, string file = "land.webp") =>
        mayor.Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
        {
            var address = $"{turn.Realm.Addresses.Content}/files/{file}";
            turn.Responses.Add(new ResponseCrm3ServiceAddInterstitial
            {
                ResponseData = new()
                {
                    targetId = id,
                    priority = priority,
                    displayPoints = [displayPoint],
                    validPlatforms = [],
                    contents = new() { ["phone"] = address, ["tablet"] = address },
                    cta = new() { type = "" },
                    validTo = (int)turn.City.Now + 3600,
                },
            });
        });

    /// <summary>Closes the introductions that come first.</summary>
    private void Await(DialogBase window) => mayor.Player.Until(() =>
    {
        // Runs repeatedly until the window is open. Any other current window is closed on each
        // pass, so do not use it where another window has to survive.
        if (mayor.Get<IDialogModelDataProvider>().HasOpenDialog(window))
            return true;
        mayor.Get<CloseCurrentDialogCommand>().Execute();
        return false;
    });

    private void GoOutAndBack()
    {
        // The order matters: the map comes first so that reaching the city is a real return. Each
        // state must be reached before the next is requested.
        foreach (var state in (GameStateId[])[GameStateId.WorldMap, GameStateId.City])
        {
            mayor.Get<OpenGameStateCommand>().Execute(state);
            mayor.Player.Reach(state);
        }
    }
}
