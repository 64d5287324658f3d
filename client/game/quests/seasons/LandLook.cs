/*
 * Lists the land's looks; Usual comes first and is the default.
 */
namespace Tessary.Client.Game.Quests.Seasons;

public enum LandLook
{
    Usual,
    Autumn,
    Snow,
}
