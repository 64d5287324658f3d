namespace Tessary.Client.Game.Fellowships;

/// <summary>What the fellowship's progress gives its members.</summary>
[Unbuilt]
public interface IFellowshipProgressionDataProvider
{
    /// <summary>The free knowledge points that the player being helped can still take.</summary>
    int GetAmountOfAvailableFreeKpCappedByCredits();
}
