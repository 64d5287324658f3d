/*
 * Names four stages of a wonder, with fixed numbers from 0 to 3.
 */
namespace Tessary.Client.Game.Buildings.Wonders.Help;

public enum AncientWonderStateEnum
{
    Rune = 0,
    Research = 1,
    ResearchCompleted = 2,
    Maxed = 3,
}
