namespace Tessary.Platform.Ui.Layouts;

/// <summary>
/// Places its children in a column, from top to bottom; see <see cref="LinearLayoutGroup"/>. By default, the children are
/// horizontally centred.
/// </summary>
public class VerticalLayoutGroup : LinearLayoutGroup
{
    public VerticalLayoutGroup() : base(Axis.Vertical) => Alignment = Alignment.Top;
}
