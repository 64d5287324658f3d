/*
 * Checks the widgets that show resources: a panel of rows, a single row and a live stock display.
 * The first two are reused with new data, so the tests set them several times and look for
 * leftovers. The stock display reads its amount from a model and reads again when the update
 * signal names its kind.
 */
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Tests.Engine.Ui;

namespace Tessary.Client.Tests.Game;

public sealed class ResourceViewTests : WidgetTest
{
    [Fact]
    public void A_panel_reuses_the_rows_it_finds_adds_the_missing_and_hides_when_empty()
    {
        // The container starts with one slot, so three infos make the panel reuse it and create
        // two more.
        var panel = Show<ResourceContainerView>("""
            <Use template="Widgets/ResourcePanel">
              <Set target="resourcesContainer"><Node style="line"><Use template="Widgets/ResourceSlot" /></Node></Set>
            </Use>
            """);
        IEnumerable<string> Shown() => panel.Node.GetAllInChildren<ResourceSlotView>().Select(row => TextOf(row, "resourceText"));

        panel.SetResourceInfos([Info("1"), Info("2"), Info("3")]);
        Assert.Equal(["1", "2", "3"], Shown());

        panel.SetResourceInfos(null);
        Assert.False(panel.Node.ActiveSelf);

        panel.SetResourceInfos([Info("4"), Info("5")]);
        Assert.Equal(["4", "5"], Shown());
        Assert.True(panel.Node.ActiveSelf);
        // Showing two infos after three hides the spare row instead of destroying it, so inactive
        // rows have to be counted as well.
        Assert.Equal(3, panel.Node.GetAllInChildren<ResourceSlotView>(includeInactive: true).Count);
    }

    [Fact]
    public void A_reused_row_keeps_nothing_of_the_info_before()
    {
        var row = Show<ResourceSlotView>("""<Use template="Widgets/ResourceSlot" />""");
        var label = Named(row.Node, "resourceText").Require<Text>();
        // The template's own colour is captured before any info is set, since it can no longer be
        // read once red is applied.
        var (ink, red) = (label.Color, new Color(1, 0, 0, 1));

        row.SetResourceInfo(new ResourceInfo(Icon("res_money"), null, "900", red) { SpriteText = "x2" });
        Assert.Equal((red, "x2"), (label.Color, TextOf(row, "spriteText")));

        row.SetResourceInfo(Info("5"));
        // The new info has a default colour and no sprite text, so the label must return to its
        // first colour and the sprite text must hide.
        Assert.Equal((ink, false), (label.Color, Named(row.Node, "spriteText").ActiveSelf));
    }

    [Fact]
    public void A_stock_follows_the_changes_of_its_own_kind()
    {
        var model = Actor.Bind<IResourceModelDataProvider>(Container).Answer("GetResourceByType", 12_345);
        var view = Show<ResourceInfoView>("""<Use template="Widgets/Amount" with="ResourceInfoView" />""");
        var updated = Container.Resolve<ResourcesUpdateSignal.Trigger>();
        view.SetResourceType(ResourceType.MARBLE);
        // Changing the answer sends no signal. The label therefore keeps 12345 through the update
        // for steel, and reads 7 once marble is among the kinds.
        model.Answer("GetResourceByType", 7);

        updated.Fire([ResourceType.STEEL]);
        Assert.Equal("12345", TextOf(view, "resourceText"));

        updated.Fire([ResourceType.STEEL, ResourceType.MARBLE]);
        Assert.Equal("7", TextOf(view, "resourceText"));
    }

    private ResourceInfo Info(string text) => new(Icon("res_money"), null, text, default);
}
