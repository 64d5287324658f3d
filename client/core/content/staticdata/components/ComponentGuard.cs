namespace Tessary.Client.Core.Content.StaticData.Components;

/// <summary>Reports exceptions instead of throwing them, so that one faulty component does not stop the others.</summary>
internal static class ComponentGuard
{
    public static void Run<T>(Action<T> handle, T component)
    {
        try
        {
            handle(component);
        }
        catch (Exception exception)
        {
            ErrorTracking.RecordException("StaticDataComponentProcessingError", exception.ToString(), exception);
        }
    }
}
