namespace Tessary.Client.Game.Fellowships.Adventures;

public interface IFellowshipAdventureDataProvider
{
    /// <summary>The names of those who helped in the current stage; none until the server has told.</summary>
    IReadOnlyList<string>? GetContributors();

    IReadOnlyList<string>? GetNonContributors();
}
