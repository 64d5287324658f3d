namespace Tessary.Client.Core.Phones.Bridges;

/// <summary>Asks the player to review the game on iOS. Does nothing on other systems.</summary>
public static class IOSNativeReviewRequest
{
    public static void RequestReview()
    {
    }
}
