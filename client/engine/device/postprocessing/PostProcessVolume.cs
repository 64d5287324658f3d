namespace Tessary.Client.Engine.Device.PostProcessing;

/// <summary>
/// Offers the effects on its node, such as a <see cref="ColorGrading"/>, to the camera that looks for them on the node's layer.
/// </summary>
public sealed class PostProcessVolume : Component
{
    public const int BackgroundLayer = 20, CityLayer = 21;
}
