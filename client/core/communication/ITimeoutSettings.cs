namespace Tessary.Client.Core.Communication;

public interface ITimeoutSettings
{
    /// <summary>How long one try may take.</summary>
    TimeSpan GetTimeoutForRequest();
}
