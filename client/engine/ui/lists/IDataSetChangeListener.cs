namespace Tessary.Client.Engine.Ui.Lists;

public interface IDataSetChangeListener
{
    /// <summary>The items have changed, but not their number, sizes or view types.</summary>
    void OnDataSetChanged();

    /// <summary>Anything may have changed, even the number of items.</summary>
    void OnDataSetInvalidated();

    void OnItemChanged(int itemIndex);
}
