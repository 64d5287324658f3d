/*
 * Selects an asset's smallest or largest file as the preferred one.
 */
namespace Tessary.Client.Core.Content.Assets;

public enum AssetResolution
{
    Lowest,
    Highest,
}
