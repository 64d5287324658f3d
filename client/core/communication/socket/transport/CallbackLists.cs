namespace Tessary.Client.Core.Communication.Socket.Transport;

internal static class CallbackLists
{
    /// <summary>Makes the call for each callback in the list, in order. Callbacks may change the list meanwhile.</summary>
    public static void Tell<T>(this List<T> callbacks, Action<T> call) => Array.ForEach([.. callbacks], call);
}
