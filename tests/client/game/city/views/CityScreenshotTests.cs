/*
 * Checks when the live city camera gives way to a still image behind a dialog. The tests open the
 * same dialog in different situations and compare the image and the camera, which swap their
 * enabled states. Time has to run after a dialog opens or closes before the swap can be seen.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Tests.Game;

public sealed class CityScreenshotTests
{
    [Fact]
    public void Under_a_window_the_city_is_a_still_picture_that_follows_the_size_of_the_screen()
    {
        using var mayor = new Mayor();
        var image = mayor.Client.Find<CityScreenshotViewController>().Node.GetInChildren<RawImage>()!;
        var camera = mayor.Get<ICityMapCameraController>().GetCamera()!;
        Assert.Equal((false, true), (image.Enabled, camera.Enabled));

        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.RatingPopup);
        mayor.Client.Host.RunFor(1);
        Assert.Equal((true, false), (image.Enabled, camera.Enabled));
        var first = image.Texture!;
        Assert.Equal(mayor.Client.Stage.ScreenSize, new Vector2(first.Width, first.Height));
        // An opaque pixel in the middle shows that the city was really drawn into the texture, not
        // just that a texture of the right size exists.
        Assert.Equal(255, first.Image.PeekPixels().GetPixelColor(first.Width / 2, first.Height / 2).Alpha);

        mayor.Client.Stage.ScreenSize = new Vector2(1000, 700);
        mayor.Client.Host.RunFrames(2);
        // A new screen size needs a new picture, and the old texture must be disposed of then.
        Assert.Equal((1000, true), (image.Texture!.Width, first.IsDisposed));

        mayor.Get<CloseAllDialogsCommand>().Execute();
        mayor.Client.Host.RunFor(1);
        Assert.Equal((false, true, null), (image.Enabled, camera.Enabled, image.Texture));
    }

    [Fact]
    public void A_window_that_opens_during_a_flight_lets_it_end_first()
    {
        using var mayor = new Mayor();
        var flight = mayor.Get<ICityMapCameraController>();
        flight.ZoomOut();
        flight.ZoomInToAnimated(new GridPosition(10, 5));
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.RatingPopup);
        mayor.Client.Host.RunFor(0.5);
        // Half a second into the flight the camera must still be live; after a full second it has
        // arrived at size 4.5 and is switched off.
        Assert.True(flight.GetCamera()!.Enabled);

        mayor.Client.Host.RunFor(0.5);
        Assert.Equal((false, 4.5f), (flight.GetCamera()!.Enabled, flight.GetCamera()!.OrthographicSize));
    }

    [Fact]
    public void The_city_stays_live_where_the_player_goes_from_building_to_building()
    {
        using var mayor = new Mayor();
        var camera = mayor.Get<ICityMapCameraController>().GetCamera()!;

        // The workshop passed along with the dialog is what differs from the first test, and it
        // keeps the camera on.
        var window = new DialogData(DialogConstants.RatingPopup, mayor.First(CityEntityType.WORKSHOP), null, null);
        mayor.Get<OpenDialogCommand>().Execute(window, null);
        mayor.Client.Host.RunFrames();

        Assert.True(camera.Enabled);
    }
}
