using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.WorldMap.Scouting;

/// <summary>A window with a countdown. The player can shorten the countdown with items, or end it with diamonds.</summary>
public abstract class TimeProgressWindow<T> : AbstractContent<T>
{
    [Wired] private readonly ProgressComponent progressComponent = null!;
    [Wired] private readonly ButtonComponent confirmButton = null!;
    [Wired] private readonly ReduceTimeButton timeReductionButton = null!;

    [Inject] private readonly IPremiumHandler premiumHandler = null!;
    [Inject] private readonly ITimeReductionDataProvider timeReduction = null!;
    [Inject] private readonly IPremiumCostsCalculator premiumCosts = null!;

    private DelayedCall? delayedCall;

    /// <summary>In seconds.</summary>
    protected abstract int TotalTime { get; }

    /// <summary>Null if there is nothing to wait for.</summary>
    protected abstract RemainingTime? RemainingTime { get; }

    private int SecondsLeft => RemainingTime?.GetRemainingWholeSeconds() ?? 0;

    public override void Close()
    {
        StopCounting();
        base.Close();
    }

    protected override void SetupUI()
    {
        confirmButton.OverwriteOnClickListener(() =>
        {
            premiumHandler.Spend(() => SecondsLeft, premiumCosts.GetInstantFinishScoutingCosts, FinishNow);
            Close();
        });
        delayedCall ??= GameClock.OneSecondCall(UpdateUI);
        UpdateWindow();
    }

    protected void UpdateWindow()
    {
        if (RemainingTime is not { } remaining)
            return;
        if (remaining.GetRemainingWholeSeconds() <= 0)
            Close();
        else
            UpdateUI();
    }

    protected abstract void FinishNow();

    protected abstract void OpenTimeReduction();

    protected override void OnDestroy()
    {
        StopCounting();
        base.OnDestroy();
    }

    private void UpdateUI()
    {
        if (RemainingTime is not { } remaining)
            return;
        confirmButton.SetText(premiumCosts.GetInstantFinishScoutingCosts(SecondsLeft).AsFormattedPremiumAmount());
        progressComponent.TotalValue = TotalTime;
        progressComponent.RemainingValue = remaining.GetRemainingWholeSeconds();
        if (timeReduction.IsTimeReductionUsable(remaining))
            timeReductionButton.Show(OpenTimeReduction);
        else
            timeReductionButton.Hide();
    }

    private void StopCounting()
    {
        GameClock.RemoveDelayedCall(delayedCall);
        delayedCall = null;
    }
}
