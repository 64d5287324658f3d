namespace Tessary.Client.Core.Frame.Timing;

/// <summary>What a <see cref="DelayedCall"/> runs.</summary>
public interface IDelayedCallHandler
{
    void Execute();

    /// <summary>Names the target in error reports.</summary>
    string GetHandlerIdentity();

    /// <summary>Whether there is nothing to run; the clock then drops the call.</summary>
    bool IsNullHandler();
}
