using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Help;
using Tessary.Client.Game.Spire.Cauldron;

namespace Tessary.Client.Game.Social.Notifications;

public sealed class NHInGameNotificationSlot : BaseInGameNotificationSlot<NHInGameNotification>
{
    [Wired] private readonly Node helpIcon = null!, helpBackIcon = null!;

    [Inject] private readonly ShowOtherPlayerNHBuildingsCommand showBuildings = null!;

    protected override void UpdateData(NHInGameNotification data)
    {
        var state = showBuildings.IsBound ? data.HelpState : NHInGameNotificationHelpState.NO_HELP;
        helpIcon.SetActive(state == NHInGameNotificationHelpState.HELP);
        helpBackIcon.SetActive(state == NHInGameNotificationHelpState.HELP_BACK);
        if (state != NHInGameNotificationHelpState.NO_HELP)
            SetAction(() => showBuildings.Execute(data.OtherPlayer.Id));
    }
}

public sealed class TradeAcceptedInGameNotificationSlot : BaseInGameNotificationSlot<TradeAcceptedInGameNotification>
{
    private const int FORMAT_THRESHOLD = 100_000;

    [Wired] private readonly Image needIcon = null!, offerIcon = null!;
    [Wired] private readonly Text needText = null!, offerText = null!;

    [Inject] private readonly IResourceSpriteResolver sprites = null!;

    protected override void UpdateData(TradeAcceptedInGameNotification data)
    {
        needIcon.Sprite = sprites.GetSpriteForResource(data.NeedResource.Type);
        offerIcon.Sprite = sprites.GetSpriteForResource(data.OfferResource.Type);
        needText.Text = "+" + data.NeedResource.AsFormattedAmount(FORMAT_THRESHOLD, 10 * FORMAT_THRESHOLD);
        offerText.Text = "-" + data.OfferResource.AsFormattedAmount(FORMAT_THRESHOLD, 10 * FORMAT_THRESHOLD);
    }
}

public sealed class TradedWithMerchantInGameNotificationSlot
    : AbstractNotificationForConnectedEntitySlot<TradedWithMerchantInGameNotification>
{
    [Inject] private readonly ICityModelDataProvider city = null!;

    protected override void UpdateData(TradedWithMerchantInGameNotification data) =>
        SetAction(() => Open(city.GetTrader(), DialogConstants.CityEntityTrader, DialogConstants.TabMerchant));
}

public sealed class CauldronStateChangeNotificationSlot
    : AbstractNotificationForConnectedEntitySlot<CauldronStateChangeInGameNotification>
{
    [Wired] private readonly Image witchPortrait = null!;

    [Inject] private readonly ICityModelDataProvider city = null!;
    [Inject] private readonly ICauldronSpriteResolver sprites = null!;

    protected override void UpdateData(CauldronStateChangeInGameNotification data)
    {
        witchPortrait.Sprite = sprites.GetWitchIconForCurrentPlayer();
        if (witchPortrait.Sprite is null)
            ErrorTracking.RecordException(
                "WitchNotificationPortraitNotFound", "Can't find a fitting witch portrait for the current player.");
        witchPortrait.Node.SetActive(witchPortrait.Sprite is not null);
        SetAction(() => Open(city.GetAcademy(), DialogConstants.CityEntityAcademy, DialogConstants.MagicAcademyCauldron_content));
    }
}

public sealed class SeasonPassAutoCollectNotificationSlot : BaseInGameNotificationSlot<SeasonPassAutoCollectNotification>
{
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override void UpdateData(SeasonPassAutoCollectNotification data) =>
        SetAction(() => openDialog.Execute(DialogConstants.Inventory));
}

public sealed class AncientWonderResearchFinishedNotificationSlot
    : AbstractNotificationForConnectedEntitySlot<AncientWonderResearchFinishedNotification>
{
    [Inject] private readonly ICityModelDataProvider city = null!;
    [Inject] private readonly InGameNotificationUpdatedSignal.Trigger updated = null!;

    protected override void UpdateData(AncientWonderResearchFinishedNotification data)
    {
        if (!data.Clickable)
            return;
        SetAction(() =>
        {
            var wonder = city.GetEntityById(data.EntityId);
            var isGrowing = wonder?.IsInConstructionOrUpgrading() == true;
            Open(
                wonder, DialogConstants.CityEntityAncientWonder,
                isGrowing ? DialogConstants.TabUpgradingBuilding : DialogConstants.AncientWonderUpgrade);
            data.SetClicked();
            updated.Fire(data);
        });
    }
}

public sealed class AncientWonderResearchContributedNotificationSlot
    : BaseInGameNotificationSlot<AncientWonderResearchContributedNotification>
{
    [Wired] private readonly Text kpAmount = null!;

    protected override void UpdateData(AncientWonderResearchContributedNotification data) =>
        kpAmount.Text = "+" + data.KpAmount.AsFormattedAmount(100_000, 1_000_000);
}

public sealed class GuildNotificationSlot : BaseInGameNotificationSlot<GuildNotification>
{
    protected override void UpdateData(GuildNotification data)
    {
    }
}
