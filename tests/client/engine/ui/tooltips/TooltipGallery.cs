/*
 * Gives tooltip tests one route: Show places a trigger, opens the tooltip, waits for it to settle,
 * checks problems and frame, and returns its words.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Tests.Game;

namespace Tessary.Client.Tests.Engine.Ui.Tooltips;

/// <summary>Opens real tooltips with made-up data and reads them.</summary>
public abstract class TooltipGallery : CityTest
{
    private ConfiguredTooltip? trigger;

    protected TooltipRig Rig => field ??= new TooltipRig(Client);

    /// <summary>
    /// Fails unless exactly one tooltip is open.
    /// </summary>
    protected Node Tooltip => Assert.Single(Rig.Open).Node;

    /// <summary>
    /// Feeds the answers one by one to a single actor, then hands it out as T.
    /// </summary>
    protected static T Made<T>(params (string Member, object? Value)[] answers) where T : class =>
        answers.Aggregate(Actor.Of<T>(), (actor, answer) => actor.Answer(answer.Member, answer.Value)).As<T>();

    /// <summary>
    /// Empty texts are dropped, so an unset label leaves no gap between bars.
    /// </summary>
    protected static string Words(Node node) =>
        string.Join('|', node.GetAllInChildren<Text>().Select(text => text.Text).Where(text => text.Length > 0));

    protected Sprite Icon(string name) => Client.Stage.Assets.Load<Sprite>($"ui/icons/ui_icon_{name}")!;

    /// <returns>All that it says.</returns>
    protected string Show<T>(DialogBase dialog, T payload, string? problem = null) =>
        Show(new TooltipConfig<T>(payload, dialog), problem);

    /// <inheritdoc cref="Show{T}"/>
    protected string Show(ITooltipConfig config, string? problem = null)
    {
        trigger ??= Rig.Place<ConfiguredTooltip>(
            """<Use template="Widgets/RoundButton" with="ConfiguredTooltip" position="0 460" />""");
        // The trigger is reused, so an earlier tooltip must vanish at once.
        trigger.HideTooltip(forceNonAnimated: true);
        trigger.SetTooltipConfig(config);
        trigger.ShowTooltip();
        Rig.Settle();
        // An expected problem is matched only up to its first colon; otherwise the full text
        // appears in the failure.
        Assert.Equal(
            problem is null ? [] : [problem], Rig.TakeProblems().Select(text => problem is null ? text : text.Split(':')[0]));
        Rig.Photograph(config.Dialog.Name);
        Rig.ExpectAllWithinTheFrame();
        return Words(Tooltip);
    }
}
