namespace Tessary.Client.Core.Accounts.RaceSelection;

[Place(12)]
public sealed class RaceSelectionConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands() => Command<DoRaceSelectionCommand>().To((RaceSelectionController c) => c.InitRequest);
}
