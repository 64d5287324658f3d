namespace Tessary.Client.Core.Frame.Rating;

public interface IRatingModelDataProvider
{
    /// <summary>Whether the player has come far enough, has not rated and has not asked to be left alone for now.</summary>
    bool ShouldOpenRatingPopup();
}
