namespace Tessary.Platform.Ui.Layouts;

/// <summary>What something asks for along one axis. A negative value asks for nothing.</summary>
/// <param name="Min">It never gets less.</param>
/// <param name="Preferred">It gets this if there is room.</param>
/// <param name="Flexible">Its weight when room is left over.</param>
public readonly record struct LayoutSize(float Min = -1, float Preferred = -1, float Flexible = -1)
{
    public static LayoutSize None => new(-1);
}
