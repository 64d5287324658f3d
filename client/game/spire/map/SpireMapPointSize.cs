/*
 * Sizes of a map point; SpireMapPointConfig.GetSize turns unknown names into None.
 */
namespace Tessary.Client.Game.Spire.Map;

public enum SpireMapPointSize
{
    None,
    Small,
    Medium,
    Boss,
}
