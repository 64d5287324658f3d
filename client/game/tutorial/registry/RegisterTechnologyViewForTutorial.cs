/*
 * Keeps the button of a technology registered under the technology's id, and refreshes the entry
 * on each update from the mediator.
 */
namespace Tessary.Client.Game.Tutorial.Registry;

public sealed class RegisterTechnologyViewForTutorial : BaseRegisterForTutorial
{
    [Wired] private readonly ITechnologyTutorialObject mediator = null!;

    protected override TutorialRegistryCategory<Node> RegistryCategory => TutorialRegistry.TechnologyViewButtons;

    /// <summary>
    /// Includes inactive children, so a button that is still hidden gets registered as well.
    /// </summary>
    protected override Node? NodeToRegister => mediator.ClickArea.GetInChildren<Button>(includeInactive: true)?.Node;

    protected override string? Key => mediator.Tech?.Id;

    protected override void Subscribe() => mediator.SubscribeToUpdate((_, _) => Refresh());

    protected override void Unsubscribe() => mediator.UnsubscribeFromUpdate();
}
