using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Engine.Ui.Images;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.BuildMenu;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Tests.Engine.Ui.Images;

public sealed class ImageTests : WidgetTest
{
    [Fact]
    public void Only_the_picture_asked_for_last_is_shown_and_none_after_the_end()
    {
        Container.Bind<ICoroutineService>().To<CoroutineService>();
        var loader = Show<SlowImage>("""<SlowImage with="Image" default-image="ui/icons/ui_icon_clock" />""");
        var image = loader.Node.Require<Image>();

        loader.StartLoadingImage("first");
        loader.StartLoadingImage("second");
        loader.Answers["first"](Icon("key"));
        Host.RunFrames();
        Assert.Same(Icon("clock"), image.Sprite);

        loader.Answers["second"](Icon("star"));
        Host.RunFrames();
        Assert.Same(Icon("star"), image.Sprite);

        loader.StartLoadingImage("third");
        loader.DestroyNow();
        loader.Answers["third"](Icon("key"));
        Host.RunFrames();
        Assert.Same(Icon("clock"), image.Sprite);
    }

    [Fact]
    public void A_building_shows_at_once_and_is_looked_up_only_once()
    {
        var answers = new Queue<Sprite>([Icon("city"), Icon("key")]);
        Container.Bind<ICoroutineService>().To<CoroutineService>();
        Actor.Bind<ICityEntityTemplateResolver>(Container).Answer("GetStaticImageForCityEntity", _ => answers.Dequeue());
        var loader = Make<BuildingSlotAsyncImage>("""<BuildingSlotAsyncImage with="Image" />""");
        var card = new BuildingSlotConfiguration { CityEntityConfig = Actor.Of<ICityEntityConfig>().As<ICityEntityConfig>() };

        loader.StartLoadingImage(card);
        loader.StartLoadingImage(card);

        Assert.Same(Icon("city"), loader.Node.Require<Image>().Sprite);
    }

    [Theory]
    [InlineData("", "winter", "winter")]
    [InlineData("", null, "plain")]
    [InlineData("is-currency-event-asset='false'", "winter", "plain")]
    public void A_bundled_picture_follows_the_running_event(string attributes, string? running, string expectedTag)
    {
        Actor.Bind<IAllAssetsProvider>(Container)
            .Answer("GetUISprite", asked => Equals(asked[2], expectedTag) ? Icon("gift") : null);
        Actor.Bind<ICurrentTheme>(Container).Answer("Tag", running);

        var image = Show<Image>($"""
            <AssetBundleImage asset-name="chest" bundle-name="events" assetbundle-tag="plain" {attributes} />
            """);

        Assert.Same(Icon("gift"), image.Sprite);
    }

    [Theory]
    [InlineData(true, false, false, 0)]
    [InlineData(false, false, true, 1)]
    [InlineData(false, true, true, 0)]
    public void A_missing_picture_hides_or_is_reported_unless_code_gave_one(bool optional, bool given, bool shown, int reports)
    {
        var image = Make<AssetBundleImage>($"""
            <AssetBundleImage asset-name="chest" bundle-name="events" is-optional="{optional}" />
            """);
        if (given)
            image.Sprite = Icon("star");

        Host.RunFrames();

        Assert.Equal((shown, reports, reports), (image.Node.ActiveSelf, Tracker.Errors.Count(), Tracker.Events.Count()));
    }

    private sealed class SlowImage : AsyncImage<string>
    {
        public Dictionary<string, Action<Sprite?>> Answers { get; } = [];

        protected override void LoadImage(string imageKey, Action<Sprite?> resultCallback) => Answers[imageKey] = resultCallback;
    }
}
