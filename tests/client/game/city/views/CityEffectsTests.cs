using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Effects;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Blimps;
using Tessary.Client.Game.City.Views.Effects;
using Tessary.Client.Game.City.Views.Inhabitants;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Tests.Engine.Ui;

namespace Tessary.Client.Tests.Game;

public sealed class CityEffectsTests : WidgetTest
{
    [Fact]
    public void Notices_show_their_rows_in_order_and_each_takes_only_its_own_canvas_away()
    {
        var blimps = new BlimpViewController();
        IResourceInfo[] rows =
            [new ResourceInfo(Icon("star"), null, "+3", Color.White), new ResourceInfo(null, null, "Full", Color.White)];
        blimps.SpawnResourcesBlimp(new WorldSpaceResourcesBlimp(new Vector2(3, -4), rows));
        blimps.SpawnResourcesBlimp(new WorldSpaceResourcesBlimp(Vector2.Zero, []));
        Host.RunFor(1);
        blimps.SpawnResourcesBlimp(new ScreenSpaceResourcesBlimp(new Vector2(40, 50), rows, 6000, IsUsingAnchoredPosition: true));

        var (first, second) = Host.Stage.Scenes.FindAll<ResourcesBlimpView>() is [var a, var b] ? (a.Node, b.Node) : default;
        Assert.Equal(["+3", "Full"], first.GetAllInChildren<Text>().Select(text => text.Text));
        Assert.Single(first.GetAllInChildren<Image>());
        Assert.Equal((new Vector2(3, -4), new Vector2(40, 50)), (first.Position, second.AnchoredPosition));
        Assert.Equal(6000, second.GetInParents<Canvas>()!.SortingOrder);
        Host.RunFor(1);
        Assert.Equal((true, false), (first.IsDestroyed, second.IsDestroyed));
        Host.RunFor(1);
        Assert.Same(Canvas, Assert.Single(Host.Stage.Scenes.FindAll<Canvas>()).Node);
    }

    [Fact]
    public void A_fade_out_switches_renderers_off_and_a_fade_in_returns_to_their_own_alpha()
    {
        var fade = Show<FadeObjectInOut>(
            """<FadeObjectInOut><SpriteRenderer color="#ffffff80" /><SpriteRenderer /></FadeObjectInOut>""");
        var renderers = fade.Node.GetAllInChildren<SpriteRenderer>();
        fade.FadeOut();
        Host.RunFor(0.6);
        Assert.DoesNotContain(renderers, renderer => renderer.Enabled);
        fade.FadeIn();
        Host.RunFor(0.6);
        Assert.Equal([(true, 128 / 255f), (true, 1)], renderers.Select(renderer => (renderer.Enabled, renderer.Color.A)));
    }

    [Fact]
    public void A_group_remembers_its_highlight_level_and_leaves_nested_groups_alone()
    {
        var group = Show<DesaturateShaderGroup>(
            """
            <DesaturateShaderGroup>
              <Image name="own" /><Image name="nested" with="DesaturateShaderGroup" />
            </DesaturateShaderGroup>
            """);
        group.Highlight(true, 1.7f);
        group.Highlight(false);
        var material = Named(group.Node, "own").Require<Image>().Material!;
        Assert.Equal(0, material.Highlight);
        group.Highlight(true);
        Assert.Equal(1, material.Highlight);
        Assert.Null(Named(group.Node, "nested").Require<Image>().Material);
    }

    [Fact]
    public void A_ghost_dissolves_only_while_it_is_animating()
    {
        var ghost = Show<GhostEffectMaterialPropertiesAnimator>("""
            <GhostEffectMaterialPropertiesAnimator size="400 400">
              <Image name="targetImage" sprite="ui/icons/ui_icon_star" />
            </GhostEffectMaterialPropertiesAnimator>
            """);
        var whole = Lit();
        ghost.Level = 0.6f;
        Assert.Equal(whole, Lit());
        ghost.IsAnimating = true;
        Assert.InRange(Lit(), whole / 10, whole * 3 / 4);

        int Lit()
        {
            Host.RunFrames();
            using var picture = Host.TakePicture(new Vector2(960, 540));
            return picture.Pixels.Count(pixel => pixel.Red > 100);
        }
    }

    [Fact]
    public void Only_the_first_condition_of_each_kind_decides_who_walks()
    {
        var model = new StreetNpcModel(new ElvenCity());
        model.SetNPCs(
        [
            Kind("anybody"), Kind("elf", Of("elves"), Of("humans")), Kind("human", Of("humans"), Of("elves")),
            Kind("scholar", Of("elves"), new StreetInhabitantBuildingConditionVO { baseName = "Academy" }),
            Kind("veteran", new StreetInhabitantTechtreeConditionVO { min = 3, max = 3 }),
            Kind("novice", new StreetInhabitantTechtreeConditionVO { max = 2 }),
        ]);

        Assert.Equal(["anybody", "elf", "veteran"], model.GetStreetNPCs("road").Select(npc => npc.TemplateName));
        Assert.Empty(model.GetStreetNPCs("canal"));

        static StreetInhabitantRaceConditionVO Of(string race) => new() { id = race };
        static StreetNPC Kind(string name, params List<AbstractStreetInhabitantConditionVO> conditions) =>
            new(new StreetInhabitantVO { assetId = name, conditions = conditions }, "road");
    }

    [Fact]
    public void Assets_of_one_bundle_share_one_count()
    {
        var (model, file) = (new CityEntitiesAssetUsagesModel(), new AssetFile());
        model.CreateBundleUsageInfo("hut", AssetResolution.Lowest, file).Retain();
        var info = model.CreateBundleUsageInfo("shed", AssetResolution.Highest, file);
        Assert.False(info.HasNoUsages());
        Assert.Null(model.GetBundleUsageInfo("hut", AssetResolution.Highest));

        info.SetAssetBundle(
            Bundle.Open("hut", Bundle.Pack(new MemorySource().With("templates/Hut.xml", "<Template><Node /></Template>"))));
        Assert.Equal(("Hut", null), (info.GetTemplate()!.Name, info.GetStaticImage()));
        model.RemoveBundleUsageInfo(info);
        Assert.Null(model.GetBundleUsageInfo("hut", AssetResolution.Lowest));
    }

    private sealed class ElvenCity : IInhabitedCity
    {
        public Tessary.Client.Game.City.Streets.InhabitantsStreetsProvider Streets => throw new NotSupportedException();

        public Race GetCurrentRace() => Race.Elves;

        public int GetTechnologyIndex() => 3;

        public bool HasEntityWithBaseName(string? baseName) => false;
    }
}
