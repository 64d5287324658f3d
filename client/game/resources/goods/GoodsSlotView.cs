using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Resources.Goods;

/// <summary>Shows the player's amount of a good, how full its storage is, and whether relics boost it.</summary>
public sealed class GoodsSlotView : Component
{
    [Wired] private readonly Image icon = null!;
    [Wired] private readonly Text amountText = null!;
    [Wired] private readonly Text? goodsName;
    [Wired] private readonly Node? boostIcon, boostBackground;
    [Wired] private readonly ProgressBar? slider;

    private int amount, amountCap;
    private bool showBar;

    public void SetGoodsInfo(IGoodsInfo info)
    {
        goodsName?.Text = info.Name ?? "";
        icon.Sprite = info.Sprite;
        amountText.Text = info.InfoText ?? "";
        amount = info.GetAmount();
        amountCap = info.GetAmountCap();
        showBar = info.HasCap();
        SetBoostActive(info.IsBoosted());
        SetupProgressBar(showBar);
    }

    public void ShouldShowGoodsName(bool show) => goodsName?.Node.SetActive(show);

    public void SetBoostActive(bool isBoosted)
    {
        boostIcon?.SetActive(isBoosted);
        boostBackground?.SetActive(isBoosted);
    }

    /// <summary>Shows or hides the progress bar. If the good has no storage limit, the bar is always hidden.</summary>
    public void SetupProgressBar(bool show)
    {
        if (slider is null)
            return;
        slider.Node.SetActive(show && showBar);
        if (!slider.Node.ActiveSelf)
            return;
        var maximum = Math.Max(amountCap, amount);
        slider.MinValue = 0;
        slider.MaxValue = maximum == 0 ? 1 : maximum;
        slider.Value = maximum == 0 ? 1 : amount;
    }
}
