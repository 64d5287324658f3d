using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.WorldMap.Scouting;

/// <summary>Offers to end the scout's current trip for diamonds, so that the scout can go to another province.</summary>
public sealed class ScoutAnotherWindowView : AbstractContent<IScoutData>
{
    [Wired] private readonly Text currentScoutingProvinceText = null!, timeText = null!;
    [Wired] private readonly ButtonComponent confirmButton = null!;

    [Inject] private readonly WorldMapInstantFinishScoutingCommand instantFinish = null!;
    [Inject] private readonly IPremiumHandler premiumHandler = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IPremiumCostsCalculator premiumCosts = null!;

    private DelayedCall? delayedCall;
    private IScoutData scout = null!;

    private int SecondsLeft => scout.RemainingTime.GetRemainingWholeSeconds();

    protected override void UpdateUIWithData(IScoutData data)
    {
        scout = data;
        confirmButton.OverwriteOnClickListener(() => premiumHandler.Spend(
            () => SecondsLeft, premiumCosts.GetInstantFinishScoutingCosts, () =>
            {
                if (scout.Progress < 1)
                    instantFinish.Execute(scout);
                Close();
            }));
        var good = ResourceType.GetResourceTypeForString(CellTypeHelper.GetCellType(scout.CellPosition))!;
        currentScoutingProvinceText.Text = this._("Province of %s", resources.GetResourceNameForResourceType(good));
        delayedCall ??= GameClock.OneSecondCall(UpdateTime);
        UpdateTime();
    }

    protected override void OnDestroy()
    {
        GameClock.RemoveDelayedCall(delayedCall);
        base.OnDestroy();
    }

    /// <summary>Updates the window when the scout gets faster, and closes the window when the scout arrives.</summary>
    [Inject]
    private void Initialize(WorldMapCurrentScoutUpdateSignal scoutUpdated) => Subscribe(scoutUpdated, current =>
    {
        if (current is null || current != scout)
            Close();
        else
            UpdateTime();
    });

    private void UpdateTime()
    {
        confirmButton.SetText(premiumCosts.GetInstantFinishScoutingCosts(SecondsLeft).AsFormattedPremiumAmount());
        timeText.Text = TimeFormatting.GetRunningTimeDisplay(scout.RemainingTime.GetRemainingWholeSeconds());
        if (scout.Progress < 1)
            return;
        GameClock.RemoveDelayedCall(delayedCall);
        Close();
    }
}
