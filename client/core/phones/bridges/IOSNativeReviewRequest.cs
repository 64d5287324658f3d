namespace Tessary.Client.Core.Phones.Bridges;

/// <summary>Does nothing, because a desktop has no app store in which to review the game.</summary>
public static class IOSNativeReviewRequest
{
    public static void RequestReview()
    {
    }
}
