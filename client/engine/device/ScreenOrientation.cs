namespace Tessary.Client.Engine.Device;

/// <summary>A window is <see cref="Portrait"/> while it is taller than wide, else <see cref="LandscapeLeft"/>.</summary>
public enum ScreenOrientation
{
    Portrait = 1,
    LandscapeLeft = 3,
}
