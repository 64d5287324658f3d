namespace Tessary.Client.Core.Frame.Timing;

/// <param name="callback">What the caller gave, to be named in reports.</param>
/// <param name="invoke">Calls it with its arguments.</param>
internal sealed class DelayedCallHandler(Delegate? callback, Action? invoke) : IDelayedCallHandler
{
    public void Execute() => invoke?.Invoke();

    public string GetHandlerIdentity() => callback is null
        ? "<NULL CALLBACK>"
        : $"Type: {callback.Target?.GetType().FullName ?? "<NO-TYPE>"}, Method: {callback.Method.Name}";

    public bool IsNullHandler() => callback?.Target is null;
}
