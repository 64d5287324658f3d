/*
 * Fills the panel for a province that can be scouted. UpdateInfo stores the province, tells
 * listeners about the change and picks the icons from the province's state. UpdateCosts then
 * writes the price or a locked text, and its colour, for the province that UpdateInfo stored.
 * UpdateInfo therefore has to run first, and UpdateCosts can be repeated alone when only the
 * player's money changes.
 */
using System.Globalization;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>Shows the price for scouting a province, or why the province cannot be scouted yet.</summary>
public sealed class WorldMapInfoGoodScoutable : Component
{
    [Wired] private readonly Image goodIcon = null!, costsIcon = null!;
    [Wired] private readonly Text costsText = null!;
    [Wired] private readonly Sprite moneySprite = null!, scoutingSprite = null!, questSprite = null!;
    [Wired] private readonly Node lockedIcon = null!;
    [Wired] private readonly DesaturateShaderGroup greyOut = null!;

    /// <summary>Raised with the province that was shown before, or null, and the province that is shown now.</summary>
    public event Action<IScoutableProvince?, IScoutableProvince>? ScoutableProvinceChanged;

    public IScoutableProvince? ScoutableProvince { get; private set; }

    public void UpdateInfo(IScoutableProvince province, Sprite? icon, OffsetCoordinate home)
    {
        var former = ScoutableProvince;
        ScoutableProvince = province;
        // The property already holds the new province here, but the icons still show the former
        // one.
        ScoutableProvinceChanged?.Invoke(former, province);
        // The name holds the offset from home: cell (7, 4) with home at (5, 5) gives
        // Province_At_2_-1.
        if (BuildDefines.IsNewUIAutomationActive)
            goodIcon.Node.Name = $"Province_At_{province.CellPosition.Q - home.Q}_{province.CellPosition.R - home.R}";

        var isClosed = province.State == ScoutableProvinceState.LOCKED_COMPLETE_BORDERING_PROVINCES;
        lockedIcon.SetActive(isClosed);
        greyOut.Desaturate(isClosed);
        costsIcon.Sprite = province.State switch
        {
            ScoutableProvinceState.LOCKED_COMPLETE_MORE_QUESTS => questSprite,
            ScoutableProvinceState.LOCKED_COMPLETE_BORDERING_PROVINCES => scoutingSprite,
            _ => moneySprite,
        };
        goodIcon.Sprite = icon;
    }

    public void UpdateCosts(bool hasEnoughMoney, ISettings settings)
    {
        // Null until the first UpdateInfo, in which case the next line throws.
        var province = ScoutableProvince!;
        costsText.Text = province.State == ScoutableProvinceState.LOCKED_COMPLETE_MORE_QUESTS
            ? this._("Locked")
            : province.Costs.ToString(CultureInfo.CurrentCulture);
        var colors = settings.GetFontColors();
        // A province that waits for its neighbours keeps the dark colour even if money is short.
        var isBright = hasEnoughMoney || province.State == ScoutableProvinceState.LOCKED_COMPLETE_BORDERING_PROVINCES;
        costsText.Color = (isBright ? colors?.Dark : colors?.Negative) ?? Color.White;
    }
}
