namespace Tessary.Client.Game.City.Streets;

/// <summary>The streets that the player is drawing and has not sent yet.</summary>
public interface IScheduledStreetsModel : IStreetPlacementModel
{
    /// <summary>The cell drawn last, or unset.</summary>
    GridPosition GetCurrentScheduledStreetPosition();

    /// <summary>The cell drawn before that, or unset.</summary>
    GridPosition GetPreviousScheduledStreetPosition();
}
