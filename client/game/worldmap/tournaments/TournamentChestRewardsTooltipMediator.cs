/*
 * Shows a chest's rewards in a tooltip. TournamentChestRewardsTooltip names the dialog, and the
 * mediator's Init fills the content from a TournamentCheckPointTooltipParameter. Rewards for each
 * member and the fellowship's experience go into separate slot rows, both built through AddSlot.
 */
using System.Globalization;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>
/// Carries ready values: the mediator formats the numbers but works out no progress itself. A
/// FellowshipXp of 0 means that there is no fellowship reward to show.
/// </summary>
public sealed record TournamentCheckPointTooltipParameter(
    string Title, string PointsText, IReadOnlyList<IResourceInfo> RewardInfos, bool IsCheckpointActive, int ChestUnlockPoints,
    int CurrentProgress, int FellowshipXp);

public sealed class TournamentChestRewardsTooltip()
    : BaseTooltipWithParam<TournamentCheckPointTooltipParameter>(DialogConstants.TournamentChestTooltip);

/// <summary>Shows the rewards of a chest for each member and for the fellowship, and how many points the chest needs.</summary>
public sealed class TournamentChestRewardsTooltipMediator : TooltipContentWithParamMediator<TournamentCheckPointTooltipParameter>
{
    [Wired] private readonly Text title = null!, pointsText = null!, unlockPointsText = null!;
    [Wired] private readonly Node individualInfoText = null!, fellowshipXpInfoText = null!;
    [Wired] private readonly Node individualRewardSlots = null!, fellowshipRewardSlots = null!;
    [Wired] private readonly Template slotTemplate = null!;

    [Inject] private readonly IResourceInfoFactory infos = null!;
    [Inject] private readonly ISettings settings = null!;

    public override void Init(TournamentCheckPointTooltipParameter param)
    {
        base.Init(param);
        title.Text = param.Title;
        pointsText.Text = param.PointsText;
        var points = param.ChestUnlockPoints.ToString(CultureInfo.CurrentCulture);
        // An active chest shows progress against its own span, such as "40/150"; any other shows
        // only "150".
        unlockPointsText.Text = param.IsCheckpointActive ? $"{param.CurrentProgress}/{points}" : points;
        foreach (var info in param.RewardInfos)
            AddSlot(info, individualRewardSlots);
        // The heading for members is hidden along with the fellowship's parts: without fellowship
        // experience there is one row of rewards, and nothing to tell it apart from.
        foreach (var part in (Node[])[individualInfoText, fellowshipXpInfoText, fellowshipRewardSlots])
            part.SetActive(param.FellowshipXp > 0);
        if (param.FellowshipXp > 0)
            AddSlot(
                infos.CreateForFellowshipXp(param.FellowshipXp, settings.GetFontColors()?.Dark ?? default),
                fellowshipRewardSlots);
    }

    /// <summary>
    /// Adds a new slot at each call and removes none, so Init expects rows that hold no slots from
    /// an earlier parameter.
    /// </summary>
    private void AddSlot(IResourceInfo info, Node parent) =>
        Container.Instantiate<ResourceSlotView>(slotTemplate, parent).SetResourceInfo(info);
}
