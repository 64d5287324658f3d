namespace Tessary.Platform.Ui.Layouts;

/// <summary>
/// A row, from left to right; see <see cref="LinearLayoutGroup"/>. Its children are centred in height unless set.
/// </summary>
public class HorizontalLayoutGroup : LinearLayoutGroup
{
    public HorizontalLayoutGroup() : base(Axis.Horizontal) => Alignment = Alignment.Left;
}
