namespace Tessary.Client.Game.Shop.Marketing;

/// <summary>The moments at which a marketing message can be shown.</summary>
public static class CrmDisplayPoint
{
    public const string LOGIN = "login", BACK_TO_CITY = "backToCity", INSTANT = "instant";
}
