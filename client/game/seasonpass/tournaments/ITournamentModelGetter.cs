namespace Tessary.Client.Game.SeasonPass.Tournaments;

[Unbuilt]
public interface ITournamentModelGetter
{
    /// <summary>Whether a tournament's end was shown since the program started.</summary>
    bool DidShowTournamentEndDialog { get; }
}
