namespace Tessary.Platform.Ui.Layouts;

/// <summary>The sizes that a component asks for along one axis. A negative value asks for nothing.</summary>
/// <param name="Min">The smallest size that the node should get.</param>
/// <param name="Preferred">The size that the node gets if there is enough space.</param>
/// <param name="Flexible">If space is left over, it is divided among the nodes in proportion to this weight.</param>
public readonly record struct LayoutSize(float Min = -1, float Preferred = -1, float Flexible = -1)
{
    public static LayoutSize None => new(-1);
}
