/*
 * Checks which data a tooltip shows and what remains when one cannot be built. The tests place a
 * trigger or a slot through TooltipRig, open the tooltip by a call or a tap, and mostly compare
 * the joined texts of the single open tooltip. A test that provokes a problem has to take it from
 * the rig, because disposing the rig fails the test for any problem left over.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Engine.Ui.Tooltips.Info;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Tests.Engine.Ui.Tooltips;

public sealed class TooltipParameterTests : IDisposable
{
    private readonly TooltipRig rig = new();

    /// <summary>
    /// Joins the texts under the tooltip with '|', so a title and a body read "Coins|Pay". It also
    /// asserts that exactly one tooltip is open.
    /// </summary>
    private string Shown => string.Join('|', Assert.Single(rig.Open).Node.GetAllInChildren<Text>().Select(text => text.Text));

    public void Dispose() => rig.Dispose();

    [Fact]
    public void New_data_waits_for_the_next_opening()
    {
        var trigger = rig.Place<DescriptionTooltip>("<DescriptionTooltip />");
        trigger.ShowTooltip(new DescriptionTooltipParameter("Coins", "Pay"));
        // The open tooltip keeps its text, but the new data is stored: the call without data
        // further down shows it.
        trigger.ShowTooltip(new DescriptionTooltipParameter("Mana", "Decays"));
        Assert.Equal("Coins|Pay", Shown);

        trigger.HideTooltip(forceNonAnimated: true);
        trigger.ShowTooltip();
        Assert.Equal("Mana|Decays", Shown);
    }

    [Theory]
    [InlineData("Nothing", "TooltipDialogNotFound: Name: Nothing", 0)]
    [InlineData("QuestTooltip", "TooltipComponentNotFound", 0)]
    [InlineData("RelicTooltip", "TooltipContentFailed", 0)]
    [InlineData("DescriptionTooltip", "WrongTooltipParameterData: Failed to initialize Tooltip with data String. Expected", 1)]
    public void A_failure_is_recorded_and_leaves_no_orphan(string dialog, string problem, int left)
    {
        // The first template has no tooltip component, the second has content that throws.
        // "Nothing" gets no template at all.
        rig.Client.Content.With("templates/quests/QuestTooltip.xml", """<Template><Canvas /></Template>""")
            .With(
                "templates/resources/relics/RelicTooltip.xml",
                """<Template based-on="Tooltips/Frame"><FailingContent /></Template>""");
        var trigger = rig.Place<TextTooltip>($"""<TextTooltip dialog-name="{dialog}" />""");
        // Canvases are counted because rig.Open finds tooltip components only and would miss the
        // bare canvas of QuestTooltip.
        var before = rig.Client.Stage.Scenes.FindAll<Canvas>().Count();

        trigger.ShowTooltip("Coins");

        Assert.StartsWith(problem, Assert.Single(rig.TakeProblems()));
        Assert.Equal((left == 1, before + left), (trigger.IsOpen, rig.Client.Stage.Scenes.FindAll<Canvas>().Count()));
    }

    [Fact]
    public void A_reward_slot_follows_its_configuration()
    {
        var trigger = rig.Place<Image>("""<Use template="Widgets/RewardSlot" />""").Node.GetInChildren<RewardTooltip>(true)!;
        trigger.SetTooltipConfig(new TooltipConfig<string>("Coins", DialogConstants.TextTooltip));
        rig.Host.Tap(trigger.Node);
        Assert.Equal("Coins", Shown);

        // A null configuration closes the tooltip and deactivates the trigger's node, so the next
        // configuration has to make it tappable again.
        trigger.SetTooltipConfig(null);
        rig.Settle();
        Assert.Equal((false, false), (trigger.Node.ActiveSelf, trigger.IsOpen));

        // A number does not suit the text dialog: the tooltip still opens, but without text, and
        // one problem is recorded.
        trigger.SetTooltipConfig(new TooltipConfig<int>(7, DialogConstants.TextTooltip));
        rig.Host.Tap(trigger.Node);
        Assert.Equal("", Shown);
        Assert.StartsWith("InfoRowTooltipPayloadFailedException", Assert.Single(rig.TakeProblems()));
    }

    [Fact]
    public void A_reused_resource_slot_explains_only_an_info_that_has_a_tooltip()
    {
        var slot = rig.Place<ResourceSlotView>("""<Use template="Widgets/ResourceSlot" />""");
        var info = new ResourceInfo(null, null, "12", default);
        // Slot and info are reused in all three rounds, so the middle one would reveal a tooltip
        // left over from the first.
        foreach (var explained in (bool[])[true, false, true])
        {
            info.SetTooltip(null);
            if (explained)
                info.SetTooltip(DialogConstants.TextWithTitleTooltip, new TextWithTitleTooltipParams("", "Workers"));
            slot.SetResourceInfo(info);
            // Closes the tooltip of the previous round, which would otherwise be read as this
            // round's result.
            rig.Host.Tap(new Vector2(5));
            rig.Settle();

            rig.Host.Tap(slot.Node);

            // Shown fails when nothing is open, hence the count first. "Workers" without a leading
            // '|' means that the empty title adds no text.
            Assert.Equal(explained ? "Workers" : null, rig.Open.Count > 0 ? Shown : null);
        }
    }

    [Fact]
    public void A_resource_slot_with_nothing_else_to_explain_tells_its_name()
    {
        var slot = rig.Place<ResourceSlotView>("""<Use template="Widgets/ResourceSlot" />""");
        slot.SetResourceInfo(new ResourceInfo(null, "Marble", "12", default));
        rig.Settle();

        rig.Host.Tap(slot.Node);

        Assert.Equal("Marble", Shown);
    }

    public sealed class FailingContent : TooltipContentWithParamMediator<string>
    {
        public override void Init(string param) => throw new InvalidOperationException();
    }
}
