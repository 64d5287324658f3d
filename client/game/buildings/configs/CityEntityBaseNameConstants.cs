using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Game.Buildings.Configs;

/// <summary>Base names of buildings that the code refers to.</summary>
public static class CityEntityBaseNameConstants
{
    public const string PREMIUM_WORKSHOP = "Premium_Workshop";
    public const string ELVES = "Elves";
    public const string GR9_PORTAL = "B_Gr9_Portal";
    public const string GR9_PRODUCTION1 = "B_Gr9_Production1";
    public const string GR9_PRODUCTION2 = "B_Gr9_Production2";
    public const string GR9_PRODUCTION3 = "B_Gr9_Production3";
    public const string GR9_PRODUCTION4 = "B_Gr9_Production4";
    public const string ORKS_BARRACKS_ENTITY_BASE_NAME = "M_Orcs_Barracks";
    public const string FAIRIES_BARACKS_ENTITY_BASE_NAME = "M_Fairies_Barracks";
    public const string ELVES_BARRACKS_ENTITY_BASE_NAME = "M_Elves_Barracks";
    public const string HUMANS_BARRACKS_ENTITY_BASE_NAME = "M_Humans_Barracks";

    /// <summary>
    /// Returns, for example, <c>D_humans_MagicAcademy</c>. Compare it without regard to case, because the server writes
    /// <c>D_Humans_MagicAcademy</c>.
    /// </summary>
    public static string ACADEMY_BASE_NAME(Race race) => $"D_{race}_MagicAcademy";
}
