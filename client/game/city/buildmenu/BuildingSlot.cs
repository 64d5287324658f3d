using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Research;

namespace Tessary.Client.Game.City.BuildMenu;

/// <summary>A card of the build menu. The front shows the building, the back all its costs, requirements and benefits.</summary>
public sealed class BuildingSlot : Component
{
    [Wired] private readonly CardFlipping flipping = null!;
    [Wired] private readonly BuildingSlotSide front = null!, back = null!;
    [Wired] private readonly BuildingSlotAsyncImage buildingImage = null!;
    [Wired] private readonly BuildingLore buildingLore = null!;
    [Wired] private readonly Text maximumAmountMarkerText = null!, restrictionText = null!;
    [Wired] private readonly Node amountMarker = null!, restrictionTextGroup = null!;
    [Wired] private readonly ResearchExpansionInfoView provinceInfo = null!;
    [Wired] private readonly Node checkmark = null!, padlock = null!;
    [Wired] private readonly Node normalBackground = null!, boostedBackground = null!, premiumBackground = null!;
    [Wired] private readonly CountDownText textCountDownTimer = null!;

    /// <summary>Passes the old configuration and the new one.</summary>
    public event Action<BuildingSlotConfiguration?, BuildingSlotConfiguration>? ConfigurationChanged;

    public Node BuyButton => front.BuyButton;

    public BuildingSlotConfiguration? Configuration { get; private set; }

    /// <param name="card">What the card shows.</param>
    /// <param name="isRenewed">
    /// Whether the player may be reading the card. If it shows the same building as before, it then stays turned, and its
    /// description stays open.
    /// </param>
    public void UpdateUI(BuildingSlotConfiguration card, bool isRenewed = false)
    {
        var old = Configuration;
        Configuration = card;
        ConfigurationChanged?.Invoke(old, card);
        if (!isRenewed || (old?.CityEntityConfig.Id, old?.LoreToolTipText) != (card.CityEntityConfig.Id, card.LoreToolTipText))
        {
            flipping.ShowFrontSide();
            buildingLore.Setup(card.LoreToolTipText);
        }

        buildingImage.StartLoadingImage(card);
        front.Show(card, card.NameHeader);
        back.Show(card, card.BacksideNameHeader);
        ShowMarkers(card);
        boostedBackground.SetActive(card.IsBoostedGood);
        premiumBackground.SetActive(card is { IsBoostedGood: false, IsPremium: true });
        normalBackground.SetActive(card is { IsBoostedGood: false, IsPremium: false });
        textCountDownTimer.Node.SetActive(card.ShouldShowCountdownBanner);
        if (card.ShouldShowCountdownBanner)
            textCountDownTimer.StartTimer(card.RemainingSaleTime, countdownTimerFinished: () => RefreshUIOnCountDown(card));
    }

    private void ShowMarkers(BuildingSlotConfiguration card)
    {
        amountMarker.SetActive(card.ShouldShowAmountMarkerText);
        maximumAmountMarkerText.Text = card.AmountMarkerText;
        restrictionTextGroup.SetActive(card.ShouldShowRestrictionText);
        restrictionText.Text = card.RestrictionText;
        provinceInfo.Node.SetActive(card.ShouldShowProvinceInfo);
        provinceInfo.UpdateProvinceInfo(card.ClearedProvinces, card.RequiredProvinces);
        checkmark.SetActive(card.ShouldShowCheckmark);
        padlock.SetActive(card.ShouldShowLock);
    }

    private void RefreshUIOnCountDown(BuildingSlotConfiguration sale)
    {
        sale.RemainingSaleTime = 0;
        if (ReferenceEquals(sale, Configuration))
            UpdateUI(sale, isRenewed: true);
    }
}
