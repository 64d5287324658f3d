using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Trade.Merchants;

/// <summary>Shows one merchant, whom the player can hire and trade with.</summary>
public sealed class MerchantSlotViewMediator : SceneObjectWithSignalSubscriber
{
    private const float BlimpDelay = 0.3f;
    private const int SecondsOfDay = 86_400;

    [Wired] private readonly Image illustration = null!;
    [Wired] private readonly Sprite runningSprite = null!, idleSprite = null!;
    [Wired] private readonly DesaturateShaderGroup desaturateShaderGroup = null!;
    [Wired]
    private readonly Node backgroundActive = null!, backgroundInactive = null!, textStatusContainer = null!,
        progressStatusContainer = null!, timeReductionGroup = null!;
    [Wired] private readonly Text daysLeft = null!, statusText = null!;
    [Wired] private readonly BaseTooltipWithParam remainingTimeTooltip = null!;
    [Wired] private readonly ProgressBar progress = null!;
    [Wired]
    private readonly ButtonComponent timeReductionPremiumButton = null!, hireResourceCostButton = null!,
        tradeButton = null!;
    [Wired] private readonly ReduceTimeButton timeReductionItemButton = null!;
    [Wired] private readonly Template flyingBlimpTemplate = null!;

    [Inject] private readonly IMerchantsConfigModelDataProvider configs = null!;
    [Inject] private readonly IMerchantsTradeViewModelDataProvider trade = null!;
    [Inject] private readonly IPremiumCostsCalculator premiumCosts = null!;
    [Inject] private readonly IPremiumHandler premium = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly ITimeReductionDataProvider timeReduction = null!;
    [Inject] private readonly HireMerchantCommand hire = null!;
    [Inject] private readonly InstantFinishMerchantCommand finish = null!;
    [Inject] private readonly RequestMerchantsTimeReductionCommand reduceTime = null!;
    [Inject] private readonly UIFlyingBlimpCommand fly = null!;

    private Merchant? merchant;
    private MerchantsConfigMetaData? hiringTerms;
    private DelayedCall? progressBarUpdateCall, delayBlimpCall;

    private int PremiumCosts => merchant is null
        ? 0
        : premiumCosts.GetInstantFinishMerchantCooldownCosts(merchant.RemainingActiveTradingTime.GetRemainingWholeSeconds());

    public void UpdateMerchant(Merchant newMerchant, int mainHallLevel, Action<Merchant> onClickedTrade)
    {
        StopCalls();
        merchant = newMerchant;
        if (configs.GetConfigForMerchant(newMerchant.Id) is not { } config
            || config.GetCostForMainHallLevel(mainHallLevel) is not { } terms)
        {
            ErrorTracking.RecordException(
                "NoMerchantConfigFound", $"No merchant config in static data for merchant with id {newMerchant.Id}");
            merchant = null;
            DisplayEmptyState();
            return;
        }

        hiringTerms = terms;
        ShowState(newMerchant, config);
        ShowWait(newMerchant, config);
        ShowHire(newMerchant, terms);
        tradeButton.SetText(this._("MERCHANT|Trade"));
        tradeButton.OverwriteOnClickListener(() => onClickedTrade(newMerchant));
    }

    protected override void OnStart()
    {
        if (merchant is null)
            DisplayEmptyState();
    }

    protected override void OnDestroy()
    {
        StopCalls();
        base.OnDestroy();
    }

    [Inject]
    private void Listen(ResourcesUpdateSignal resourcesUpdated, MerchantsFinishedTradeSuccessfullySignal finished)
    {
        Subscribe(resourcesUpdated, _ =>
        {
            if (merchant is not null && hiringTerms is not null)
                ShowHire(merchant, hiringTerms);
        });
        Subscribe(finished, FlyBlimp);
    }

    private void FlyBlimp(Resource demand)
    {
        if (merchant is null || merchant.Id != trade.SelectedMerchant?.Id)
            return;
        var parameter = new UIFlyingBlimpParameter(flyingBlimpTemplate, illustration.Node)
        {
            IconSprite = sprites.GetSpriteForResource(demand.Type),
            BlimpText = demand.AsFormattedAmount(),
        };
        delayBlimpCall = GameClock.DelayCall(() => fly.Execute(parameter), BlimpDelay);
    }

    private void ShowState(Merchant shown, MerchantsConfig config)
    {
        var state = shown.State;
        illustration.Enabled = true;
        illustration.Sprite = state == MerchantState.Trade_Active ? runningSprite : idleSprite;
        backgroundActive.SetActive(state != MerchantState.For_Hire);
        backgroundInactive.SetActive(state == MerchantState.For_Hire);
        desaturateShaderGroup.Desaturate(state == MerchantState.For_Hire);
        textStatusContainer.SetActive(state != MerchantState.Trade_Active);
        progressStatusContainer.SetActive(state == MerchantState.Trade_Active);
        timeReductionGroup.SetActive(state == MerchantState.Trade_Active);
        hireResourceCostButton.Node.SetActive(state == MerchantState.For_Hire);
        tradeButton.Node.SetActive(state == MerchantState.Ready);
        statusText.Text = state switch
        {
            MerchantState.For_Hire => this._("MERCHANT|Hire me!"),
            MerchantState.Ready => this._("MERCHANT|Ready"),
            _ => "",
        };

        var explanation = this._(
            "A Merchant can be hired for %s days. After the time expires, he will need to be hired again.",
            (int)config.HiringDuration / SecondsOfDay);
        if (state != MerchantState.For_Hire)
            explanation += $"\n\n{this._("Remaining time:")}{TimeFormatting.GetRunningTimeDisplay(shown.TimeLeft)}";
        remainingTimeTooltip.SetParam(new TextWithTitleTooltipParams(this._("Hiring a merchant"), explanation));
        daysLeft.Text = state == MerchantState.For_Hire
            ? TimeFormatting.GetStaticTimeDisplay((int)config.HiringDuration)
            : TimeFormatting.GetDaysOrHoursOrMinutesTimeFormatted(shown.TimeLeft);
    }

    private void ShowWait(Merchant shown, MerchantsConfig config)
    {
        if (shown.State != MerchantState.Trade_Active)
            return;
        progressBarUpdateCall = GameClock.OneSecondCall(ShowProgress);
        ShowProgress();
        timeReductionPremiumButton.OverwriteOnClickListener(
            () => premium.Spend(
                shown.RemainingActiveTradingTime.GetRemainingWholeSeconds, premiumCosts.GetInstantFinishMerchantCooldownCosts,
                () => finish.Execute(shown.Id)));
        if (timeReduction.IsTimeReductionUsable(shown.RemainingActiveTradingTime))
            timeReductionItemButton.Show(() => reduceTime.Execute(shown));
        else
            timeReductionItemButton.Hide();

        void ShowProgress()
        {
            var left = shown.RemainingActiveTradingTime.GetRemainingWholeSeconds();
            progress.MaxValue = config.CooldownDuration;
            progress.Value = config.CooldownDuration - left;
            timeReductionPremiumButton.SetText(PremiumCosts.AsFormattedPremiumAmount());
            if (left < 1)
                GameClock.RemoveDelayedCall(progressBarUpdateCall);
        }
    }

    private void ShowHire(Merchant shown, MerchantsConfigMetaData terms)
    {
        if (terms.HiringCost.FirstOrDefault() is not { } cost)
            return;
        var isPremium = cost.Type == ResourceType.PREMIUM;
        hireResourceCostButton.SetIcon(sprites.GetSpriteForResource(cost.Type));
        hireResourceCostButton.SetText(cost.AsFormattedAmount());
        hireResourceCostButton.SetStyle(isPremium ? ButtonStyleType.Blue : ButtonStyleType.Green);
        hireResourceCostButton.SetButtonActive(isPremium || resources.HasEnoughResourcesFor(terms.HiringCost));
        hireResourceCostButton.OverwriteOnClickListener(() =>
        {
            if (terms.HiringCost.GetValueFor(ResourceType.PREMIUM) is > 0 and var diamonds)
                premium.Spend(diamonds, () => hire.Execute(shown.Id));
            else if (resources.HasEnoughResourcesFor(terms.HiringCost))
                hire.Execute(shown.Id);
        });
    }

    private void DisplayEmptyState()
    {
        illustration.Enabled = false;
        foreach (var part in (Node[])
            [
                backgroundActive, backgroundInactive, progressStatusContainer, textStatusContainer, timeReductionGroup,
                hireResourceCostButton.Node, tradeButton.Node,
            ])
            part.SetActive(false);
    }

    private void StopCalls()
    {
        GameClock.RemoveDelayedCall(progressBarUpdateCall);
        GameClock.RemoveDelayedCall(delayBlimpCall);
    }
}
