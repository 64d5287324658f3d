/*
 * Keeps the produce button of a production card registered under the asset id of its product. When
 * the card reports another product, Refresh swaps the entry.
 */
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Tutorial.Registry;

public sealed class RegisterProductionCardForTutorial : BaseRegisterForTutorial
{
    [Wired] private readonly ProductionCardSupplies productionCard = null!;

    protected override TutorialRegistryCategory<Node> RegistryCategory => TutorialRegistry.ProductionCardButtons;

    protected override Node NodeToRegister => productionCard.ProduceButton;

    /// <summary>
    /// Without a product the key is null, and the card has no entry.
    /// </summary>
    protected override string? Key => productionCard.Product?.AssetId;

    protected override void Subscribe() => productionCard.CityEntityProductChanged += Refresh;

    protected override void Unsubscribe() => productionCard.CityEntityProductChanged -= Refresh;
}
