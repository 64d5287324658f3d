namespace Tessary.Client.Core.Communication;

public interface IRetryableRequestCallback : IRequestCallback
{
    /// <summary>The try of this number, counted from 1, has failed, and the next one starts now.</summary>
    void OnRetry(int tryNumber, IError cause);
}
