namespace Tessary.Platform.Ui.Layouts;

/// <summary>
/// A column, from top to bottom; see <see cref="LinearLayoutGroup"/>. Its children are centred in width unless set.
/// </summary>
public class VerticalLayoutGroup : LinearLayoutGroup
{
    public VerticalLayoutGroup() : base(Axis.Vertical) => Alignment = Alignment.Top;
}
