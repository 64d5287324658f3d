/*
 * Plays the player's profile and the reading of news. One test changes portrait and city name in
 * the profile window and compares them after a restart; the other opens the news window and the
 * notification panel. Dispose fails a test whose client has collected problems.
 */
using Tessary.Client.Game.Hud.SidePanels;
using Tessary.Client.Game.Social.News;
using Tessary.Client.Game.Social.Notifications;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Profile;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>A player at the mouse who changes how others see them, and reads what is new.</summary>
public sealed class ProfileJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    private IOwnPlayerModelDataProvider OwnPlayer => mayor.Get<IOwnPlayerModelDataProvider>();

    public void Dispose()
    {
        var problems = mayor.Client.Problems;
        mayor.Dispose();
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }

    [Fact]
    public void A_new_portrait_and_city_name_are_still_there_after_a_restart()
    {
        mayor.CloseGreetings();
        mayor.Player.Click("namePlate");
        mayor.Client.Host.RunFor(1);
        // Typed for the picture only; the next name replaces it before anything is saved.
        mayor.Player.Type("cityNameInput", " Oak ");
        mayor.Client.Host.RunFor(1);
        Photograph("invalid");
        // The outer spaces must be gone after saving, while the markup stays as plain characters
        // of the name.
        mayor.Player.Type("cityNameInput", " <b>Oakwick</b> ");
        // A portrait whose toggle is off is not the chosen one, so saving it has to change the id.
        var portrait = mayor.Client.Stage.Scenes.FindAll<PlayerPortraitEntryView>()
            .First(each => !each.Node.Require<Toggle>().IsOn);
        mayor.Client.Host.Click(portrait.Node);
        mayor.Client.Host.RunFor(1);
        Photograph("profile");
        // Read after the choice but before the save, so the comparison shows that the save makes
        // the change.
        var before = OwnPlayer.PortraitId;
        mayor.Player.Click("saveButton");
        mayor.Client.Host.RunFor(2);
        Photograph("saved");
        var chosen = OwnPlayer.PortraitId;
        Assert.NotEqual(before, chosen);

        // The restarted client has to get both values from the world again, so they cannot merely
        // be left over in its model.
        mayor.Client.Restart();
        mayor.Client.RunUntil(Tessary.Client.Core.Frame.GameStates.GameStateId.City);

        Assert.Equal((chosen, "<b>Oakwick</b>"), (OwnPlayer.PortraitId, OwnPlayer.CityName));
    }

    [Fact]
    public void News_and_notifications_are_read()
    {
        mayor.CloseGreetings();
        Assert.Equal(4, mayor.Get<INewsDataProvider>().GetAllCurrentNews().Count);
        mayor.Player.Click("newsButton");
        mayor.Client.Host.RunFor(2);
        Photograph("news");
        mayor.Player.Click("closeButton");
        mayor.Client.Host.RunFor(2);

        Photograph("panel");
        var panel = mayor.Client.Find<LeftSidePanelMediator>();
        mayor.Client.Host.Click(panel.Node.GetAllInChildren<SidePanelHandleMediator>().Last().Node);
        // The notifications may arrive only after the panel is opened, hence the wait for at least
        // four.
        mayor.Client.RunUntil(() => mayor.Get<IInGameNotificationModelDataProvider>().GetFilteredNotifications().Count >= 4);
        mayor.Client.Host.RunFor(1);
        Photograph("notifications");
    }

    /// <summary>
    /// Writes pictures only if the variable names a folder; the prefix keeps them apart from other
    /// tests' pictures.
    /// </summary>
    private void Photograph(string name)
    {
        if (Environment.GetEnvironmentVariable("TESSARY_PICTURES") is { } folder)
            mayor.Client.Host.SavePicture(Path.Combine(Directory.CreateDirectory(folder).FullName, $"profile-{name}.png"));
    }
}
