/*
 * Spirit frames are numbered 0 to 4; -1 means none.
 */
namespace Tessary.Client.Game.Spire.Negotiation;

public static class DiplomacyConstants
{
    public const int FIRST_FRAME_INDEX = 0, NO_SELECTED_FRAME_INDEX = -1, MAX_FRAME_AMOUNT = 5;
}
