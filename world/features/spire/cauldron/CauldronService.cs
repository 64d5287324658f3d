/*
 * Receives the client's cauldron requests and hands each to Brewing, Studying or the record
 * makers, which hold all checks and rules. Methods that only read return a record made from the
 * current turn.
 */
namespace Tessary.World.Features;

internal static class CauldronService
{
    public static CauldronVO GetData(Turn turn, RequestCauldronServiceGetData _) => new CauldronWeek(turn).Record();

    public static List<IngredientVO> GetIngredients(Turn turn, RequestCauldronServiceGetIngredients _) =>
        CauldronRecords.Ingredients(turn);

    public static List<PotionEffectVO> GetPotionEffects(Turn turn, RequestCauldronServiceGetPotionEffects _) =>
        CauldronRecords.PotionEffects(turn.City);

    /// <summary>
    /// Returns nothing itself; the first goblet's result is in the kettle afterwards, where
    /// CauldronFeature.Totals picks it up.
    /// </summary>
    public static void Brew(Turn turn, RequestCauldronServiceBrew request) =>
        Brewing.Brew(turn, request.ingredients, request.spellFragments, request.premiumBoost);

    public static void ConfirmGobletEffect(Turn turn, RequestCauldronServiceConfirmGobletEffect request) =>
        Brewing.Confirm(turn, request.gobletEffectId);

    public static PotionEffectVO InvestWitchPoints(Turn turn, RequestCauldronServiceInvestWitchPoints request)
    {
        // The investment must come first, so that the record shows the level, points and price
        // that result from it.
        Studying.Invest(turn, request.potionEffectId, request.amount);
        return CauldronRecords.PotionEffect(turn.City, PotionKind.Get(request.potionEffectId));
    }

    public static List<ResourceConverterVO> GetResources(Turn turn, RequestCauldronServiceGetResources _) =>
        [.. Studying.Donations(turn)
            .Select(each => new ResourceConverterVO { resourceId = each.Resource, counter = each.Times })];

    public static void Trade(Turn turn, RequestCauldronServiceTrade request) =>
        Studying.Donate(turn, request.resourceId, request.count);
}
