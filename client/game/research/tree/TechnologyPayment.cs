/*
 * Decides whether a technology can be paid for, whether that takes premium currency and how much,
 * and then starts the payment. Pay relies on CostsPremium to choose between the plain command and
 * the one that follows premium spending. In both cases the caller's finish function receives the
 * command and decides when it is sent.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Research.Tree;

/// <summary>Calculates and pays the price of a technology. Diamonds pay for missing knowledge points and resources.</summary>
public sealed class TechnologyPayment(
    IResourceModelDataProvider resources, IPremiumCostsCalculator premiumCosts, IGoodsPremiumCostCalculator goodsCosts,
    IPremiumHandler premiumHandler, TechTreePayTechnologyCommand pay,
    TechTreeInstantResearchAndPayTechnologyCommand researchAndPay)
{
    public bool IsPossible(ITechTreeTechnology technology) =>
        goodsCosts.CanMissingResourcesBePurchased(technology.TechTreeTechnologyConfig);

    /// <summary>
    /// False has two meanings: nothing is missing, or what is missing cannot be bought. IsPossible
    /// tells them apart.
    /// </summary>
    public bool CostsPremium(ITechTreeTechnology technology) => IsPossible(technology)
        && (GetMissingKnowledgePoints(technology) > 0
            || !resources.HasEnoughResourcesFor(technology.TechTreeTechnologyConfig.Requirements));

    public int GetPremiumPayPrice(ITechTreeTechnology technology) =>
        premiumCosts.BuyKnowledgePointsCosts(GetMissingKnowledgePoints(technology))
        + goodsCosts.GetPremiumForMissingResources(technology.TechTreeTechnologyConfig);

    /// <param name="finish">Receives the function that sends the payment, and must call it.</param>
    public void Pay(ITechTreeTechnology technology, IRequestCallback callback, Action<Action> finish)
    {
        // On the premium path finish is handed to Spend as its callback; otherwise it is called at
        // once.
        if (CostsPremium(technology))
            premiumHandler.Spend(
                GetPremiumPayPrice(technology), () => finish(() => researchAndPay.Execute(technology, callback)));
        else
            finish(() => pay.Execute(technology, callback));
    }

    /// <summary>
    /// With 7 of 10 points collected, 3 are missing.
    /// </summary>
    private static int GetMissingKnowledgePoints(ITechTreeTechnology technology) =>
        technology.TechTreeTechnologyConfig.MaxKnowledgePoints - technology.Progress.CurrentKnowledgePoints;
}
