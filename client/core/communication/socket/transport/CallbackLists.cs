namespace Tessary.Client.Core.Communication.Socket.Transport;

internal static class CallbackLists
{
    /// <summary>Calls those that are in the list now, in order; they may change it meanwhile.</summary>
    public static void Tell<T>(this List<T> callbacks, Action<T> call) => Array.ForEach([.. callbacks], call);
}
