namespace Tessary.Client.Game.Fellowships.Perks;

public static class PerkRewardText
{
    /// <summary>Reports an error and returns an empty text if the perk is unknown.</summary>
    public static string GetFormattedRewardMessageForPerk(string perkId, int amount)
    {
        switch (perkId)
        {
            case "perk_knowledge_sharing":
                return Translation.Of("%s / d", amount.AsFormattedAmount());
            case "perk_advanced_help":
                return TimeFormatting.GetStaticTimeDisplay(amount);
            case "perk_tournament_archive" or "perk_spire_archive":
                return amount.AsFormattedAmount();
            default:
                ErrorTracking.Log($"PerkConfig {perkId} was unknown.");
                return "";
        }
    }
}
