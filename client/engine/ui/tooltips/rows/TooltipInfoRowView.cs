namespace Tessary.Client.Engine.Ui.Tooltips.Rows;

/// <summary>One row of a tooltip: a label, and an icon with a text.</summary>
public sealed class TooltipInfoRowView : Component
{
    /// <summary>
    /// Both texts may be missing from a row's layout, but the icon is required.
    /// </summary>
    [Wired] private readonly Text? labelText, iconText;
    [Wired] private readonly Image iconImage = null!;

    public void SetInfoRow(TooltipInfoRowData row)
    {
        // If labelText is null, the right side is not evaluated either, so reading labelText.Text
        // there cannot fail.
        labelText?.Text = row.Label ?? labelText.Text;
        iconImage.Sprite = row.Icon ?? iconImage.Sprite;
        iconText?.Text = row.IconLabel ?? iconText.Text;
    }

    /// <summary>
    /// Unlike SetInfoRow, this assigns null as it is and does not keep the old text.
    /// </summary>
    public void SetValue(string? text) => iconText?.Text = text;

    public void SetTextColor(Color color)
    {
        labelText?.Color = color;
        iconText?.Color = color;
    }

    public void SetIconActive(bool active) => iconImage.Node.SetActive(active);
}
