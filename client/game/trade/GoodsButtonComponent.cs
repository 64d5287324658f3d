/*
 * Shows one good in one of three states: selectable, unavailable or locked. Each Init method first
 * calls DisplayGood for the content and then SetupUnavailable for the look and the tooltip. That
 * order matters, because the second step reads the isBoosted flag set by the first. A button can
 * be initialised again, since both steps set everything anew.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Trade;

/// <summary>A button for choosing one of the goods. If it cannot be chosen, a tooltip explains why.</summary>
public sealed class GoodsButtonComponent : Component
{
    [Wired] private readonly SimpleButtonComponent selectButton = null!;
    [Wired] private readonly Image icon = null!;
    [Wired] private readonly Text amount = null!;
    [Wired] private readonly Node boostedArrow = null!, locked = null!, unavailable = null!;
    [Wired] private readonly Image background = null!, boostedBackground = null!;
    [Wired] private readonly BaseTooltipWithParam tooltip = null!;

    [Inject] private readonly ISettings settings = null!;

    /// <summary>
    /// The label's colour before any change, needed to restore it after the button was unavailable.
    /// </summary>
    private Color usualColor;
    private bool isBoosted;

    public void Init(IGoodsInfo good, Action<IGoodsInfo> action)
    {
        DisplayGood(good);
        SetupUnavailable(null);
        selectButton.OverwriteOnClickListener(() => action(good));
    }

    public void InitUnavailable(IGoodsInfo good)
    {
        // Shows the good and its amount, but adds no click listener, so a click does not choose
        // it.
        DisplayGood(good);
        SetupUnavailable(this._("TRADER|You do not have enough goods to place this trade."));
    }

    public void InitLocked()
    {
        // Without a good, the icon and amount are hidden and the lock appears.
        DisplayGood(null);
        SetupUnavailable(this._("TRADER|Upgrade the Trader to trade these goods."));
    }

    /// <summary>
    /// Must run before the first Init call, which already applies this colour.
    /// </summary>
    protected override void OnWake() => usualColor = amount.Color;

    private void DisplayGood(IGoodsInfo? good)
    {
        // Removes the action of an earlier good, which would otherwise still run after a change to
        // unavailable or locked.
        selectButton.RemoveAllOnClickListeners();
        icon.Node.SetActive(good is not null);
        amount.Node.SetActive(good is not null);
        locked.SetActive(good is null);
        isBoosted = good?.IsBoosted() == true;
        boostedArrow.SetActive(isBoosted);
        icon.Sprite = good?.Sprite;
        amount.Text = good?.GetAmount().AsFormattedAmount() ?? "";
    }

    private void SetupUnavailable(string? reason)
    {
        unavailable.SetActive(reason is not null);
        // A selectable good has exactly one of the two backgrounds, depending on the boost;
        // otherwise both are off.
        background.Enabled = reason is null && !isBoosted;
        boostedBackground.Enabled = reason is null && isBoosted;
        // Falls back to the usual colour if the settings provide no font colours.
        amount.Color = reason is null ? usualColor : settings.GetFontColors()?.Negative ?? usualColor;
        tooltip.SetParam(reason);
    }
}
