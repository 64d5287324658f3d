/*
 * Sets the shared upper limit for runes at 9.
 */
namespace Tessary.Client.Game.Research.Wonders;

public static class AncientWonderConstants
{
    public const int MAX_RUNES = 9;
}
