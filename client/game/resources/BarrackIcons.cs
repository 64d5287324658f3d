/*
 * Names four barracks icons; the training grounds use the fairies string and the mercenary camp
 * the orcs string.
 */
namespace Tessary.Client.Game.Resources;

public static class BarrackIcons
{
    public const string BARRACKS_ELVES = "ui_icon_barracks_elves";
    public const string BARRACKS_HUMANS = "ui_icon_barracks_humans";
    public const string TRAINING_GROUNDS = "ui_icon_barracks_fairies";
    public const string MERCENARY_CAMP = "ui_icon_barracks_orcs";
}
