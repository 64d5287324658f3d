/*
 * Gives a RecyclerScrollview without data a list of zero items, so that the list can call its
 * adapter without null checks.
 */
namespace Tessary.Client.Engine.Ui.Lists;

public sealed class EmptyViewAdapter : AbstractViewAdapter
{
    public override int GetItemCount() => 0;

    public override void UpdateView(Node view, int itemIndex) { }

    public override Node? CreateView(int viewType) => null;

    public override int GetViewTypeAtPosition(int itemIndex) => 0;

    public override float GetWidthForViewAtPosition(int itemIndex) => 0;

    public override float GetHeightForViewAtPosition(int itemIndex) => 0;
}
