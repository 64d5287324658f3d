/*
 * Checks how the season changes the pictures of the city, its windows and the first screens. Dress
 * sets a season on a client, after which sprites are loaded and LightOf measures how bright they
 * are; snow shows up as a rise in that number. The remaining tests ask for paths, or go through
 * the season settings and look for the files they name. A season must be set before the pictures
 * to be measured are loaded.
 */
using System.Globalization;
using SkiaSharp;
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.City.Seasons;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Looks;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Research.Tree;

namespace Tessary.Client.Tests.Game;

public sealed class SeasonCoverTests
{
    [Theory]
    [InlineData("city/buildings/R_Humans_Residential_3")]
    [InlineData("low/city/buildings/R_Humans_Residential_3")]
    public void Snow_lies_on_the_pictures_in_winter_only(string path)
    {
        var (summer, winter) = (LightOf(path, "summer"), LightOf(path, "winter"));
        // A rise of 15 percent is asked for, so a summer value of 300 needs more than 345 in
        // winter.
        Assert.True(winter > summer * 1.15, $"The light rises from {summer} to {winter} only.");
    }

    [Fact]
    public void A_building_in_a_window_stands_on_its_own_ground_without_snow_unless_there_is_land_around_it()
    {
        using var mayor = new Mayor();
        Dress(mayor, "winter");
        var shown = mayor.Get<ICityEntityTemplateResolver>().GetStaticImageForCityEntity(mayor.Config("R_Humans_Residential_8"));

        // The resolver's picture brings its own ground for use in a window. ForCity drops that
        // ground, and with land around it the building is drawn with snow, hence lighter.
        Assert.NotNull(shown.Ground);
        Assert.Null(CityPictures.ForCity(shown).Ground);
        var (land, room) = (LightOf(CityPictures.ForCity(shown)), LightOf(shown));
        Assert.True(land > room * 1.15, $"The light rises from {room} to {land} only.");
    }

    [Fact]
    public void Research_shows_a_building_as_other_windows_do()
    {
        using var mayor = new Mayor();
        Dress(mayor, "winter");
        var technologies = mayor.Get<ITechTreeModelDataProvider>();
        mayor.Player.Click("techTreeButton");
        // The technologies are there only some time after the window is opened, so the lookup
        // below has to wait.
        mayor.Player.Until(() => technologies.HasTechnologyWithId("humans_good_bonus_1"));
        var icon = mayor.Get<ITechTreeSpriteResolver>().GetTechnologyIcon(technologies.GetTechnologyWithId("humans_good_bonus_1")!);
        var built = mayor.Get<ICityEntityTemplateResolver>().GetStaticImageForCityEntity(mayor.Config("G_Humans_Marble_1"));

        Assert.Equal((built.Path, true), (icon!.Path, icon.Ground is not null));
        // Equal paths would not reveal a difference in snow, so the light is compared as well, and
        // exactly.
        Assert.Equal(LightOf(built), LightOf(icon));
    }

    /// <summary>
    /// The rows lie ten minutes before and after midnight UTC at both ends of winter, so a clock
    /// read in local time would fail in many time zones.
    /// </summary>
    [Theory]
    [InlineData("2026-07-01T12:00Z", null)]
    [InlineData("2026-11-30T23:50Z", null)]
    [InlineData("2026-12-01T00:10Z", "sprites/snow/backgrounds/login.webp")]
    [InlineData("2027-03-19T23:50Z", "sprites/snow/backgrounds/login.webp")]
    [InlineData("2027-03-20T00:10Z", null)]
    public void The_first_screens_are_dressed_for_the_date_in_UTC_as_the_city_is(string time, string? cover)
    {
        var day = DateTimeOffset.Parse(time, CultureInfo.InvariantCulture);
        // The date is shifted while the client is being prepared, so that its start already sees
        // the new day. ShiftDate takes a distance, hence the subtraction.
        using var client = TestClient.Idle(prepare: client => client.Host.Clock.ShiftDate(day - client.Host.Clock.GetUtcNow()));
        Assert.Equal(cover, client.Stage.Assets.CoverOf?.Invoke("sprites/backgrounds/login.webp"));
    }

    [Fact]
    public void Every_cover_has_a_picture_to_lie_on_and_every_plant_and_scene_a_picture()
    {
        using var mayor = new Mayor();
        var source = mayor.Client.Stage.Assets.Source;
        var seasons = mayor.Get<ISettings>().GetSeasonsAsset()!.Seasons;
        // A cover's path is that of its picture with the season's folder put in. Taking the folder
        // out, snow/backgrounds/login.webp becomes backgrounds/login.webp, which must exist.
        Assert.All(seasons.Where(season => season.Covers is not null), season => Assert.All(
            source.List("sprites/" + season.Covers).Where(file => file.EndsWith(".webp")),
            file => Assert.NotNull(source.Read(file.Replace($"/{season.Covers}/", "/")))));
        var pictures = source.List("").Where(file => file.EndsWith(".webp")).ToList();
        // Scenes are given as the beginning of a path, so one picture that contains it is enough.
        Assert.All(
            seasons.SelectMany(season => season.Scenes),
            start => Assert.Contains(pictures, file => file.Contains("sprites/" + start)));
        Assert.All(
            seasons.SelectMany(season => season.Plants.Values.Concat(season.OnLawns)),
            kind => Assert.NotNull(mayor.Client.Stage.Assets.Load<Sprite>("city/scenery/" + kind)));
        // Effects map one name to the name that replaces it, and both need a sprite.
        Assert.All(
            seasons.SelectMany(season => season.Effects.Keys.Concat(season.Effects.Values)),
            name => Assert.NotNull(mayor.Client.Stage.Assets.Load<Sprite>("city/effects/" + name)));
    }

    [Theory]
    [InlineData("summer", "butterflies")]
    [InlineData("winter", "robins")]
    public void No_butterfly_flies_over_snow(string season, string expected)
    {
        using var mayor = new Mayor();
        Dress(mayor, season);
        var garden = mayor.Client.Stage.Assets.Load<Sprite>("city/buildings/A_Humans_Garden_1")!;
        // The caller asks for butterflies in either season, and the season alone turns them into
        // robins.
        Assert.Equal("city/effects/" + expected, CityPictures.Effect("butterflies", garden)!.Path);
    }

    private static double LightOf(string path, string season)
    {
        // Each call has a client of its own, so pictures loaded for one season cannot serve the
        // other.
        using var mayor = new Mayor();
        Dress(mayor, season);
        return LightOf(mayor.Client.Stage.Assets.Load<Sprite>(path)!);
    }

    private static double LightOf(Sprite sprite)
    {
        using var picture = SKBitmap.FromImage(sprite.Texture.Image);
        // Averages the sum of red, green and blue, from 0 to 765, over nearly opaque pixels.
        // Transparent margins and soft shadows would otherwise blur the comparison. A picture
        // without such pixels makes Average throw.
        return picture.Pixels.Where(pixel => pixel.Alpha > 200).Average(pixel => pixel.Red + pixel.Green + pixel.Blue);
    }

    private static void Dress(Mayor mayor, string season)
    {
        // The season is set as if the server had named it at startup. Unused assets are then
        // released, so that later loads do not reuse pictures from before.
        mayor.Client.Container.Create<SeasonParser>().Parse(new StartupVO { season = season });
        mayor.Client.Stage.Assets.ReleaseUnused();
    }
}
