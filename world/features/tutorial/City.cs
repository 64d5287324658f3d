namespace Tessary.World.Features;

internal sealed partial class City
{
    public bool IsTutorialPending { get; set; }
}
