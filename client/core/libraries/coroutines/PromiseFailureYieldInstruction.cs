namespace Tessary.Client.Core.Libraries.Coroutines;

/// <summary>Why a promise failed. A routine yields one to fail its promise without throwing.</summary>
public sealed class PromiseFailureYieldInstruction(string error, Exception? originalException = null) : Wait
{
    public string Error => error;

    public Exception? OriginalException => originalException;

    public override bool IsDone => true;
}
