namespace Tessary.Platform.Ui.Layouts;

/// <summary>
/// Places its children in a row, from left to right; see <see cref="LinearLayoutGroup"/>. By default, the children are vertically
/// centred.
/// </summary>
public class HorizontalLayoutGroup : LinearLayoutGroup
{
    public HorizontalLayoutGroup() : base(Axis.Horizontal) => Alignment = Alignment.Left;
}
