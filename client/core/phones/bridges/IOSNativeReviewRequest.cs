namespace Tessary.Client.Core.Phones.Bridges;

/// <summary>The review prompt of iOS; other systems have none, and nothing happens.</summary>
public static class IOSNativeReviewRequest
{
    public static void RequestReview()
    {
    }
}
