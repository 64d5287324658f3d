/*
 * Picks the axis along which RecyclerScrollview measures, places and scrolls items.
 */
namespace Tessary.Client.Engine.Ui.Lists;

public enum ScrollDirection
{
    Horizontal,
    Vertical,
}
