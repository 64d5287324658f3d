/*
 * Lists the land's looks, with the usual one as the enum's default.
 */
namespace Tessary.Client.Game.City.Seasons;

public enum LandLook
{
    Usual,
    Autumn,
    Snow,
}
