using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Trade;

/// <summary>One side of a trade. A click lets the player choose the good.</summary>
public sealed class TradingResourceSlotView : Component
{
    [Wired] private readonly Node selectGood = null!;
    [Wired] private readonly SimpleButtonComponent selectButton = null!;
    [Wired] private readonly Image goodImage = null!;
    [Wired] private readonly Text goodName = null!;

    public void SetupButton(Action action) => selectButton.OverwriteOnClickListener(action);

    public void Reset()
    {
        selectGood.SetActive(true);
        goodImage.Node.SetActive(false);
        goodName.Text = this._("TRADER|Choose a good");
    }

    public void SetResourceSelected(IGoodsInfo good)
    {
        selectGood.SetActive(false);
        goodImage.Node.SetActive(true);
        goodImage.Sprite = good.Sprite;
        goodName.Text = good.Name ?? "";
    }
}
