namespace Tessary.Client.Game.SeasonPass.Tournaments;

/// <summary>How the player's fellowship does in the tournament, shown on the world map.</summary>
public interface ITournamentStatusHUD
{
    Node Node { get; }

    void UpdateUI();
}
