/*
 * Routes each executed DoRaceSelectionCommand to RaceSelectionController.InitRequest, with its
 * race as the argument.
 */
namespace Tessary.Client.Core.Accounts.RaceSelection;

public sealed class RaceSelectionConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands() => Command<DoRaceSelectionCommand>().To((RaceSelectionController c) => c.InitRequest);
}
